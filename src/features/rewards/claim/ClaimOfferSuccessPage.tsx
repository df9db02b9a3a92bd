import { Coins, Gift, House, type LucideIcon, Trophy } from 'lucide-react';
import { useState } from 'react';
import type { ClaimOfferData } from '@/api/rewards';
import { PillButton } from '@/components/PillButton';
import { Screen } from '@/components/Screen';
import { dateTimeText } from '@/core/dates';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { useObservable } from '@/core/observable';
import { useClose } from '@/navigation/hooks';
import { showDialog } from '@/navigation/RouteGenerator';
import { balance } from '../home/balance';
import styles from './ClaimOfferSuccessPage.module.css';
import { Confetti } from './Confetti';
import { CouponCode } from './CouponCode';
import { ScratchDialog } from './ScratchDialog';
import type { RewardsTab } from './useClaim';

/** Celebrates a claimed offer, and shows its code. Closes with the tab of the rewards page to go on with. */
export function ClaimOfferSuccessPage({ offer }: { offer: ClaimOfferData }) {
  const close = useClose<RewardsTab>();
  const left = useObservable(balance);
  const app = globals.app_name;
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
        <Code offer={offer} />
        <PillButton isFilled Icon={House} className={styles.home} onClick={() => close('redeem')}>
          {label('app_str_go_to_home', 'Go to home')}
        </PillButton>
        <WayOn
          Icon={Coins}
          title={label('app_str_earn_points', 'Earn Points')}
          text={label(
            'app_str_earn_points_details',
            'You can earn reward points by doing the same activities in the {app}. Click here to see earning offers',
          ).replace('{app}', app)}
          onClick={() => close('earn')}
        />
        <WayOn
          Icon={Gift}
          title={label('app_str_redeem_more_points', 'Redeem more points')}
          text={label(
            'app_str_redeem_more_points_details',
            'Redeem more points balance by availing one of the deals and vouchers in the {app}. Click here to see more offers',
          ).replace('{app}', app)}
          onClick={() => close('redeem')}
        />
      </div>
    </Screen>
  );
}

/** The code of the offer. Some offers need none. */
function Code({ offer: { redeem_code, reward_type } }: { offer: ClaimOfferData }) {
  if (!redeem_code) return null;
  return reward_type === 'scratch card' ? <ScratchTile code={redeem_code} /> : <CouponCode code={redeem_code} />;
}

/** Opens the code that is to be scratched off. Once revealed, it stays so until the page closes. */
function ScratchTile({ code }: { code: string }) {
  const [isRevealed, setRevealed] = useState(false);
  const scratch = () =>
    showDialog(<ScratchDialog code={code} isRevealed={isRevealed} onReveal={() => setRevealed(true)} />);
  return (
    <button type="button" className={styles.scratch} onClick={scratch}>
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
