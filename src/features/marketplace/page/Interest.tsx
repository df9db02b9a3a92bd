import { Star } from 'lucide-react';
import { ask, orRenew } from '@/api/ask';
import { type AdDetails, sendAdvertisementEnquiry } from '@/api/marketplace';
import { DialogWithTextfield } from '@/components/dialogs/DialogWithTextfield';
import { PillButton } from '@/components/PillButton';
import type { Loaded } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { act, fetchOrTell, MyApp } from '@/core/MyApp';
import { ChatPage } from '@/features/chat';
import { useOpenPage } from '@/navigation/hooks';
import { showDialog } from '@/navigation/RouteGenerator';
import { changeAd, interestsRefresh, loadAd } from '../store';
import styles from './Interest.module.css';

interface InterestProps {
  ad: AdDetails;
  /** The page that shows the ad. */
  page: Loaded<AdDetails>;
}

/** The button to ask the owner about their ad, or to read what was said since. */
export function Interest({ ad, page }: InterestProps) {
  const openPage = useOpenPage();
  if (!ad.is_interest) {
    return (
      <PillButton isFilled Icon={Star} onClick={() => askOwner(ad, page)}>
        {showInterest()}
      </PillButton>
    );
  }
  return (
    <>
      {ad.thread_id !== '' && (
        <PillButton isFilled Icon={Star} onClick={() => openPage(<ChatPage threadId={ad.thread_id} />)}>
          {label('app_str_show_discussion', 'SHOW DISCUSSION')}
        </PillButton>
      )}
      <p className={styles.shown}>{label('app_str_already_shown_interest', 'Already shown interest.')}</p>
    </>
  );
}

const showInterest = () => label('app_str_show_interest', 'Show interest').toUpperCase();

const notBlank = (message: string) => message.trim() === '' && label('app_str_empty_msg_error', 'Please enter message');

/** Returns all that an ad offers, to compare it. */
const offerOf = ({ name, price, ads_type, descriptions }: AdDetails) =>
  JSON.stringify([name, price, ads_type, descriptions]);

async function askOwner(ad: AdDetails, page: InterestProps['page']): Promise<void> {
  const { id, name } = ad;
  const now = await fetchOrTell(() => orRenew(loadAd(id)));
  if (!now) return;
  // If the ad has been closed, or the member has asked on another device, its page says so from here on.
  page.setData(now);
  if (now.is_closed || now.is_interest) return;
  if (offerOf(now) !== offerOf(ad)) {
    MyApp.showSnackBar(label('app_str_ad_has_changed', 'This ad has changed. Please read it again.'));
    return;
  }
  const submit = label('app_str_submit', 'Submit');
  async function send(message: string): Promise<void> {
    const enquiry = { advertisement_id: Number(id), title: name, message };
    if (!(await act(() => ask(sendAdvertisementEnquiry, enquiry)))) {
      // The owner may have closed the ad meanwhile. Once it is loaded, its page says so.
      void loadAd(id).catch(() => {});
      return;
    }
    changeAd(id, { is_interest: true });
    interestsRefresh.raise();
    close();
    MyApp.showSuccess(label('app_str_ad_enquiry_sent', 'Ad enquiry has been sent successfully'), 'toast');
    // The ad now has a thread, which only loading it anew tells.
    void page.renew();
  }
  const close = showDialog(
    <DialogWithTextfield
      title={showInterest()}
      fieldLabel={`${submit}...`}
      buttonLabel={submit.toUpperCase()}
      customValidator={notBlank}
      onSubmit={send}
    />,
  );
}
