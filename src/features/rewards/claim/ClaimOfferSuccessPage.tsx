import { Coins, Gift, House, type LucideIcon, Trophy } from 'lucide-react';
import { useState } from 'react';
import type { ClaimOfferData } from '@/api/rewards';
import { askFirst } from '@/components/dialogs/askFirst';
import { PillButton } from '@/components/PillButton';
import { Screen } from '@/components/Screen';
import { useUnloadQuestion } from '@/components/useUnsavedChanges';
import { dateTimeText } from '@/core/dates';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { useObservable } from '@/core/observable';
import { useBackGuard, useClose } from '@/navigation/hooks';
import { showDialog } from '@/navigation/RouteGenerator';
import { balance } from '../home/balance';
import styles from './ClaimOfferSuccessPage.module.css';
import { Confetti } from './Confetti';
import { copyCode } from './copyCode';
import { ScratchDialog } from './ScratchDialog';
import type { RewardsTab } from './useClaim';

/** Celebrates a claimed offer and gives its code. It closes with the tab of the rewards page to go on with. */
export function ClaimOfferSuccessPage({ offer }: { offer: ClaimOfferData }) {
  const close = useClose<RewardsTab>();
  const left = useObservable(balance);
  const app = globals.app_name;
  const [isRevealed, setRevealed] = useState(false);
  const isHidden = isScratchCard(offer) && !isRevealed;

  /** No other page shows the code. */
  function leave(tab?: RewardsTab): void {
    if (!isHidden) {
      close(tab);
      return;
    }
    const question = label(
      'app_str_code_not_uncovered',
      'You haven’t uncovered your code yet, and you can’t come back to it. Leave without it?',
    );
    askFirst(question, label('app_str_leave', 'Leave'), () => close(tab));
  }
  useBackGuard(() => {
    if (isHidden) leave();
    return isHidden;
  });
  useUnloadQuestion(isHidden);

  return (
    <Screen title={label('app_str_reward_offer_claimed', 'Reward Offer Claimed')}>
      <div className={styles.page}>
        <Confetti />
        <p className={styles.heading}>
          {offer.is_user_claimed
            ? label('app_str_redeemed_reward', 'You have redeemed the reward for')
            : label('app_str_redeem_success_message', 'You have successfully redeemed the reward for')}
        </p>
        {offer.point && (
          <p className={styles.points}>
            <strong>{offer.point}</strong> {label('app_str_points', 'points')}
          </p>
        )}
        <h2>{offer.title}</h2>
        <p>{dateTimeText(offer.created_at)}</p>
        {left && (
          <p>
            {label('app_str_closing_balance', 'Closing Balance')}: {left}
          </p>
        )}
        <Code offer={offer} isRevealed={isRevealed} onReveal={() => setRevealed(true)} />
        <PillButton isFilled Icon={House} className={styles.home} onClick={() => leave('redeem')}>
          {label('app_str_go_to_home', 'Go to home')}
        </PillButton>
        <WayOn
          Icon={Coins}
          title={label('app_str_earn_points', 'Earn Points')}
          text={label(
            'app_str_earn_points_details',
            'You can earn reward points by doing the same activities in the {app}. Click here to see earning offers',
          ).replace('{app}', app)}
          onClick={() => leave('earn')}
        />
        <WayOn
          Icon={Gift}
          title={label('app_str_redeem_more_points', 'Redeem more points')}
          text={label(
            'app_str_redeem_more_points_details',
            'Redeem more points balance by availing one of the deals and vouchers in the {app}. Click here to see more offers',
          ).replace('{app}', app)}
          onClick={() => leave('redeem')}
        />
      </div>
    </Screen>
  );
}

const isScratchCard = ({ redeem_code, reward_type }: ClaimOfferData): boolean =>
  redeem_code !== '' && reward_type === 'scratch card';

interface Scratched {
  /** Once revealed, the code stays so for as long as the page does. */
  isRevealed: boolean;
  onReveal: () => void;
}

/** What the offer is had for. Some need no code. */
function Code({ offer, ...scratched }: Scratched & { offer: ClaimOfferData }) {
  const { redeem_code } = offer;
  if (!redeem_code) return null;
  if (isScratchCard(offer)) return <ScratchTile code={redeem_code} {...scratched} />;
  return (
    <>
      <strong className={styles.code}>{redeem_code}</strong>
      <PillButton onClick={() => copyCode(redeem_code)}>
        {label('app_str_copy_coupon_code', 'Tap to copy this coupon code')}
      </PillButton>
    </>
  );
}

function ScratchTile(props: Scratched & { code: string }) {
  return (
    <button type="button" className={styles.scratch} onClick={() => showDialog(<ScratchDialog {...props} />)}>
      <Trophy size={42} aria-hidden="true" />
      {label('app_str_click_here_to_scratch_card', 'Click here to scratch card')}
    </button>
  );
}

interface WayOnProps {
  Icon: LucideIcon;
  title: string;
  text: string;
  onClick: () => void;
}

const WayOn = ({ Icon, title, text, onClick }: WayOnProps) => (
  <button type="button" className={styles.wayOn} onClick={onClick}>
    <Icon size={24} aria-hidden="true" />
    <span>
      <strong>{title}</strong>
      {text}
    </span>
  </button>
);
