import { RowList } from './RowList';

interface ChoiceListProps {
  texts: readonly string[];
  /** Gets the place of the tapped text, since two may be the same. */
  onChoose: (index: number) => void;
}

/** Texts to choose one from, a row each. */
export const ChoiceList = ({ texts, onChoose }: ChoiceListProps) => (
  <RowList>
    {texts.map((text, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two rows may hold the same text
      <li key={index}>
        <button type="button" onClick={() => onChoose(index)}>
          {text}
        </button>
      </li>
    ))}
  </RowList>
);
