/*
 * Lists the given texts as buttons; a press hands the text to `onSelect` and then closes the
 * screen.
 */
import { Screen } from '../../components/Screen';
import { useClose } from '../../navigation/hooks';

/** Until the shared one is there. */
export function ListSelectionScreen({ texts, onSelect }: { texts: string[]; onSelect: (text: string) => void }) {
  const close = useClose();
  const pick = (text: string) => {
    onSelect(text);
    close();
  };
  // Each text is also its React key, so the texts must differ.
  return (
    <Screen title="">
      {texts.map((text) => (
        <button type="button" key={text} onClick={() => pick(text)}>
          {text}
        </button>
      ))}
    </Screen>
  );
}
