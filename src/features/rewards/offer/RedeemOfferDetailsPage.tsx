/*
 * Loads one offer by its id, draws it and lets the member claim it. The loaded offer is the state
 * that everything here is drawn from: after a claim the page patches that state, so the badge, the
 * code and the button follow without a second load. There are two ways back to the opener:
 * `onClaimed` reports the claim while this screen stands, and `close` ends the screen with the tab
 * to show.
 */
import { CalendarClock, CircleCheck, ClockAlert } from 'lucide-react';
import { ask } from '@/api/ask';
import { type RedeemOfferData, redeemOfferDetail } from '@/api/rewards';
import { Fact } from '@/components/Fact';
import { LoadedPage } from '@/components/LoadedPage';
import { Picture } from '@/components/Picture';
import { Bar, Circle, CustomShimmer } from '@/components/placeholders/CustomShimmer';
import { Screen } from '@/components/Screen';
import { SocialButton } from '@/components/SocialButton';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import type { Loose } from '@/core/record';
import { useClose } from '@/navigation/hooks';
import { CouponCode } from '../claim/CouponCode';
import { availText, type RewardsTab, useClaim } from '../claim/useClaim';
import { BusinessLogo } from './BusinessLogo';
import { NamedText } from './NamedText';
import styles from './RedeemOfferDetailsPage.module.css';

interface RedeemOfferDetailsPageProps {
  /**
   * Serves both as the key of the load and as the id that is sent.
   */
  offerId: Loose;
  /**
   * Called once the offer shown here has been marked as claimed.
   */
  onClaimed?: () => void;
}

/** An offer for points. Closes with a tab of the rewards page if the member leaves the offer for that. */
export function RedeemOfferDetailsPage({ offerId, onClaimed }: RedeemOfferDetailsPageProps) {
  const close = useClose<RewardsTab>();
  const page = useLoad(offerId, async () => (await ask(redeemOfferDetail, { redeem_offer_id: offerId })).data);
  const claim = useClaim({
    onClaimed: (claimed) => {
      // A claim can succeed without bringing a code. A missing or empty one falls back to the code
      // that the offer was loaded with. The assertion on `page.data` rests on a claim starting
      // from the drawn offer, which needs loaded data.
      const redeem_code = claimed?.redeem_code || page.data!.redeem_code;
      // With `is_user_claimed` set, the button passes false instead of true as the second argument
      // of the next `claim`.
      page.setData({ ...page.data!, is_user_claimed: true, redeem_code });
      onClaimed?.();
    },
    onLeave: close,
  });
  return (
    <Screen title={label('app_str_redeem_offer_details', 'Redeem Offer Details')}>
      <LoadedPage mayBeGone page={page} placeholder={<LoadOffer />}>
        {(offer) => <Offer offer={offer} onClaim={() => claim(offer, !offer.is_user_claimed)} />}
      </LoadedPage>
    </Screen>
  );
}

/**
 * Uses the same style classes as the head and texts of `Offer`, so a change to that layout
 * concerns this one too.
 */
const LoadOffer = () => (
  <CustomShimmer>
    <div className={styles.head}>
      <div className={styles.banner}>
        <Circle size={200} />
      </div>
      <Circle size={56} />
    </div>
    <div className={styles.texts}>
      <Bar width={180} height={28} radius={8} />
      <Bar width={150} height={20} radius={8} />
      <Bar width={150} height={20} radius={8} />
      <Bar height={44} radius={8} />
      <Bar height={44} radius={8} />
    </div>
  </CustomShimmer>
);

/**
 * The code needs both a claimed offer and a text that isn't empty, as an offer can be claimed
 * without a code. The trimming is for a missing time: a date followed by an empty time would
 * otherwise end in a blank.
 */
function Offer({ offer, onClaim }: { offer: RedeemOfferData; onClaim: () => void }) {
  const { title, description, terms_conditions, banner_fullurl, business, is_user_claimed, redeem_code } = offer;
  return (
    <article className={styles.offer}>
      <header className={styles.head}>
        <Picture className={styles.smallBanner} src={banner_fullurl} />
        <Picture className={styles.banner} src={banner_fullurl} />
        <BusinessLogo business={business} size={56} />
        {is_user_claimed && (
          <p className={styles.claimed}>
            <CircleCheck size={18} aria-hidden="true" />
            {label('app_str_offer_claimed', 'Offer claimed')}
          </p>
        )}
      </header>
      <div className={styles.texts}>
        <h2>{title}</h2>
        {is_user_claimed && redeem_code !== '' && <CouponCode code={redeem_code} />}
        <Fact Icon={CalendarClock} text={`${offer.start_date} ${offer.start_time}`.trim()} />
        <Fact Icon={ClockAlert} text={`${offer.end_date} ${offer.end_time}`.trim()} />
        <NamedText name={label('app_str_offer_description', 'Offer Description')}>{description}</NamedText>
        <NamedText name={label('app_str_terms_and_conditions', 'Terms and Conditions')}>{terms_conditions}</NamedText>
      </div>
      <SocialButton text={availText(offer)} onClick={onClaim} />
    </article>
  );
}
