import styles from './ChoiceList.module.css';

interface ChoiceListProps {
  texts: readonly string[];
  /** Gets the place of the tapped text, since two may be the same. */
  onChoose: (index: number) => void;
}

/** Texts to choose one from, a row each. */
export function ChoiceList({ texts, onChoose }: ChoiceListProps) {
  return (
    <ul className={styles.list}>
      {texts.map((text, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two rows may hold the same text
        <li key={index}>
          <button type="button" onClick={() => onChoose(index)}>
            {text}
          </button>
        </li>
      ))}
    </ul>
  );
}
