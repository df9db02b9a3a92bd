import { label } from '../../core/LanguageLabels';
import { useClose } from '../../navigation/hooks';
import { Screen } from '../Screen';
import styles from './ListSelectionScreen.module.css';

interface ListSelectionScreenProps {
  texts: string[];
  onSelect: (text: string) => void;
}

/** A page of texts; it hands the tapped one on and closes. */
export function ListSelectionScreen({ texts, onSelect }: ListSelectionScreenProps) {
  const close = useClose();
  function select(text: string): void {
    onSelect(text);
    close();
  }
  return (
    <Screen title={label('app_str_select_categories', 'Select Categories')}>
      <ul className={styles.list}>
        {texts.map((text) => (
          <li key={text}>
            <button type="button" onClick={() => select(text)}>
              {text}
            </button>
          </li>
        ))}
      </ul>
    </Screen>
  );
}
