import { label } from '@/core/LanguageLabels';
import { useClose } from '@/navigation/hooks';
import { ChoiceList } from '../ChoiceList';
import { Screen } from '../Screen';

interface ListSelectionScreenProps {
  texts: readonly string[];
  onSelect: (text: string) => void;
}

/** A page of texts; it hands the tapped one on and closes. */
export function ListSelectionScreen({ texts, onSelect }: ListSelectionScreenProps) {
  const close = useClose();
  function select(index: number): void {
    onSelect(texts[index]!);
    close();
  }
  return (
    <Screen title={label('app_str_select_categories', 'Select Categories')}>
      <ChoiceList texts={texts} onChoose={select} />
    </Screen>
  );
}
