import { Check } from 'lucide-react';
import { PickerField } from '@/components/fields';
import { RowList } from '@/components/RowList';
import { Sheet } from '@/components/sheets';
import { label } from '@/core/LanguageLabels';
import { starred } from '@/core/starred';
import { useClose } from '@/navigation/hooks';
import { showSheet } from '@/navigation/RouteGenerator';
import { type AnswerTypeName, answerTypes } from '../answerTypes';
import styles from './wizard.module.css';

interface AnswerTypeFieldProps {
  value: AnswerTypeName;
  /** Called with the new type if that differs from the last one. */
  onChange: (type: AnswerTypeName) => void;
}

const fieldName = () => label('app_str_answer_type', 'Answer type');

export function AnswerTypeField({ value, onChange }: AnswerTypeFieldProps) {
  const { text, Icon, color } = answerTypes().find(({ type }) => type === value)!;
  return (
    <PickerField
      labelText={starred(fieldName())}
      value={text}
      icon={<Icon size={20} color={color} aria-hidden="true" />}
      onChoose={() => showSheet(<AnswerTypes value={value} onChange={onChange} />)}
    />
  );
}

function AnswerTypes({ value, onChange }: AnswerTypeFieldProps) {
  const close = useClose();
  const choose = (type: AnswerTypeName) => {
    close();
    if (type !== value) onChange(type);
  };
  return (
    <Sheet label={fieldName()}>
      <div className={styles.types}>
        <RowList>
          {answerTypes().map(({ type, text, Icon, color }) => (
            <li key={type}>
              <button type="button" aria-current={type === value || undefined} onClick={() => choose(type)}>
                <Icon size={22} color={color} aria-hidden="true" />
                <span>{text}</span>
                {type === value && <Check size={20} aria-hidden="true" />}
              </button>
            </li>
          ))}
        </RowList>
      </div>
    </Sheet>
  );
}
