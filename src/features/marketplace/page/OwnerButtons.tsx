import { CircleX, Pencil } from 'lucide-react';
import { ask, orRenew } from '@/api/ask';
import { type AdDetails, removeAdvertisement } from '@/api/marketplace';
import { askToDelete } from '@/components/dialogs/askFirst';
import { IconButton } from '@/components/IconButton';
import { label } from '@/core/LanguageLabels';
import { act, fetchOrTell, MyApp } from '@/core/MyApp';
import { useClose } from '@/navigation/hooks';
import { showPage } from '@/navigation/RouteGenerator';
import { EditExistingAdd } from '..';
import { changeAd, loadOpenAd } from '../store';

/** The owner's buttons to close an open ad, or to edit it. Once that is done, the ad's page closes. */
export function OwnerButtons({ ad: { id } }: { ad: AdDetails }) {
  const close = useClose();

  const askToClose = () =>
    askToDelete(
      label('app_str_delete_ad_alert', 'Are you sure you want to delete this ad?'),
      () =>
        act(async () => {
          const { message } = await ask(removeAdvertisement, { advertisement_id: Number(id) });
          changeAd(id, { is_closed: true });
          close();
          MyApp.showSuccess(message);
        }),
      label('app_str_ok', 'OK'),
    );

  async function edit(): Promise<void> {
    const advertisement = await fetchOrTell(() => orRenew(loadOpenAd(id)));
    if (!advertisement) return;
    showPage<'saved'>(<EditExistingAdd advertisement={advertisement} />, {
      callback: (result) => result && close(),
    });
  }

  return (
    <>
      <IconButton name={label('app_str_close_ad', 'Close ad')} onClick={askToClose}>
        <CircleX size={22} />
      </IconButton>
      <IconButton name={label('app_str_marketplace_edit_ads', 'Edit ad')} onClick={edit}>
        <Pencil size={20} />
      </IconButton>
    </>
  );
}
