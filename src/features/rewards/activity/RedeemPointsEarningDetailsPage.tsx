import { CalendarX2 } from 'lucide-react';
import { ask } from '@/api/ask';
import { type RewardData, rewardActivityDetails } from '@/api/rewards';
import { Fact } from '@/components/Fact';
import { LoadedPage } from '@/components/LoadedPage';
import { Picture } from '@/components/Picture';
import { Bar, Circle, CustomShimmer } from '@/components/placeholders/CustomShimmer';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { VideoPlayer } from '@/components/video/VideoPlayer';
import { label } from '@/core/LanguageLabels';
import type { Loose } from '@/core/record';
import { NamedText } from '../offer/NamedText';
import styles from './RedeemPointsEarningDetailsPage.module.css';

/** What the member can do to earn points. */
export function RedeemPointsEarningDetailsPage({ activityId }: { activityId: Loose }) {
  const page = useLoad(
    activityId,
    async () => (await ask(rewardActivityDetails, { reward_activity_id: activityId })).data,
  );
  return (
    <Screen title={label('app_str_redeem_points_earning_details', 'Redeem Points Earning Details')}>
      <LoadedPage page={page} placeholder={<LoadActivity />}>
        {(activity) => <Activity {...activity} />}
      </LoadedPage>
    </Screen>
  );
}

const LoadActivity = () => (
  <CustomShimmer>
    <div className={styles.activity}>
      <header>
        <Circle size={56} />
        <Bar width={170} height={28} radius={8} />
        <Bar width={250} height={22} radius={8} />
      </header>
      <Bar height={44} radius={8} />
      <Bar width={150} height={20} radius={8} />
      <Bar height={44} radius={8} />
      <Bar height={44} radius={8} />
    </div>
  </CustomShimmer>
);

function Activity(activity: RewardData) {
  const { title, description, category, end_date, end_time, terms_conditions, icon_url, youtube_link } = activity;
  return (
    // biome-ignore lint/a11y/noNoninteractiveTabindex: often there is nothing to tap, and keys must scroll it
    <article className={styles.activity} tabIndex={0}>
      <header>
        <Picture className={styles.icon} src={icon_url} />
        <h2>{title}</h2>
        <p>{description}</p>
      </header>
      <NamedText name={label('app_str_offer_category', 'Offer Category')}>{category}</NamedText>
      <Fact Icon={CalendarX2} text={`${end_date} ${end_time}`.trim()} />
      <NamedText name={label('app_str_offer_description', 'Offer Description')}>{description}</NamedText>
      <NamedText name={label('app_str_terms_and_conditions', 'Terms and Conditions')}>{terms_conditions}</NamedText>
      {youtube_link !== '' && (
        <section className={styles.video}>
          <h3>{label('app_str_how_it_works', 'How it works?')}</h3>
          <p>{label('app_str_how_it_works_description', 'Please see the video to see how it works')}</p>
          <VideoPlayer address={youtube_link} autoPlay muted />
        </section>
      )}
    </article>
  );
}
