import { Plus } from 'lucide-react';
import { ChosenField, type ChosenFieldProps } from '../fields';
import { PillButton } from '../PillButton';
import { ChosenChips, type ChosenChipsProps } from './SkillsDialog';

interface ChosenTextsProps extends Omit<ChosenFieldProps, 'children'>, ChosenChipsProps {
  addText: string;
  onAdd: () => void;
}

/** The skills, degrees or places chosen in a form. One button adds to them, and each can be removed. */
export const ChosenTexts = ({ addText, onAdd, texts, read, onRemove, ...field }: ChosenTextsProps) => (
  <ChosenField {...field}>
    <PillButton Icon={Plus} onClick={onAdd}>
      {addText}
    </PillButton>
    {texts.length > 0 && <ChosenChips texts={texts} read={read} onRemove={onRemove} />}
  </ChosenField>
);
