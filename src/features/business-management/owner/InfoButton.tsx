import { Info } from 'lucide-react';
import { InfoDialog } from '@/components/dialogs/commonDialogs';
import { IconButton } from '@/components/IconButton';
import { label } from '@/core/LanguageLabels';
import { showDialog } from '@/navigation/RouteGenerator';

/** Tells what belongs into a field. */
export function InfoButton({ text }: { text: string }) {
  const show = () => showDialog(<InfoDialog message={text} buttonText={label('app_str_ok', 'OK')} />);
  return (
    <IconButton name={label('app_str_information', 'Information')} onClick={show}>
      <Info size={20} />
    </IconButton>
  );
}
