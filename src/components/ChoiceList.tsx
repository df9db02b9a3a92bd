import styles from './ChoiceList.module.css';
import { Parts } from './Parts';
import { MOST_AT_ONCE } from './usePagedList';

interface ChoiceListProps {
  texts: readonly string[];
  /** Gets the place of the tapped text, since two may be the same. */
  onChoose: (index: number) => void;
}

/** Texts to choose one from, a row each. */
export const ChoiceList = ({ texts, onChoose }: ChoiceListProps) => (
  <Parts items={texts} size={MOST_AT_ONCE}>
    {(shown) => (
      <ul className={styles.list}>
        {shown.map((text, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two rows may hold the same text
          <li key={index}>
            <button type="button" onClick={() => onChoose(index)}>
              {text}
            </button>
          </li>
        ))}
      </ul>
    )}
  </Parts>
);
