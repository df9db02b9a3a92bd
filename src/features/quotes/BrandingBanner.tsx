import { InfoDialog } from '@/components/dialogs/commonDialogs';
import { label } from '@/core/LanguageLabels';

/** The banner of the day; it only announces itself so far. */
export function BrandingBanner(_: { data: Record<string, unknown> }) {
  const title = label('app_str_bottombarbanner', 'Banner');
  return (
    <InfoDialog
      message={`${title}: ${label('app_str_comming_soon', 'Coming soon')}`}
      buttonText={label('app_str_ok', 'OK')}
    />
  );
}
