import { Info } from 'lucide-react';
import { label } from '@/core/LanguageLabels';
import { showDialog } from '@/navigation/RouteGenerator';
import { IconButton } from '../IconButton';
import { InfoDialog } from './commonDialogs';

/** A small "i" that explains a field in a dialog. */
export function InfoButton({ text }: { text: string }) {
  const show = () => showDialog(<InfoDialog message={text} buttonText={label('app_str_ok', 'OK')} />);
  return (
    <IconButton name={label('app_str_information', 'Information')} onClick={show}>
      <Info size={20} />
    </IconButton>
  );
}
