import { CalendarX2 } from 'lucide-react';
import type { ReactNode } from 'react';
import { ask } from '@/api/ask';
import { type RewardData, rewardActivityDetails } from '@/api/rewards';
import { Fact } from '@/components/Fact';
import { LoadedPage } from '@/components/LoadedPage';
import { Picture } from '@/components/Picture';
import { LoadTexts } from '@/components/placeholders/LoadTexts';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { VideoPlayer } from '@/components/video/VideoPlayer';
import { label } from '@/core/LanguageLabels';
import type { Loose } from '@/core/record';
import styles from './RedeemPointsEarningDetailsPage.module.css';

/** What the member can do to earn points. */
export function RedeemPointsEarningDetailsPage({ activityId }: { activityId: Loose }) {
  const page = useLoad(
    activityId,
    async () => (await ask(rewardActivityDetails, { reward_activity_id: activityId })).data,
  );
  return (
    <Screen title={label('app_str_redeem_points_earning_details', 'Redeem Points Earning Details')}>
      <LoadedPage page={page} placeholder={<LoadTexts />}>
        {(activity) => <Activity {...activity} />}
      </LoadedPage>
    </Screen>
  );
}

function Activity(activity: RewardData) {
  const { title, description, category, end_date, end_time, terms_conditions, icon_url, youtube_link } = activity;
  return (
    <article className={styles.activity}>
      <header>
        <Picture className={styles.icon} src={icon_url} />
        <h2>{title}</h2>
        <p>{description}</p>
      </header>
      <Text name={label('app_str_offer_category', 'Offer Category')}>{category}</Text>
      <Fact Icon={CalendarX2} text={`${end_date} ${end_time}`.trim()} />
      <Text name={label('app_str_offer_description', 'Offer Description')}>{description}</Text>
      <Text name={label('app_str_terms_and_conditions', 'Terms and Conditions')}>{terms_conditions}</Text>
      {youtube_link !== '' && (
        <section>
          <h3>{label('app_str_how_it_works', 'How it works?')}</h3>
          <p>{label('app_str_how_it_works_description', 'Please see the video to see how it works')}</p>
          <VideoPlayer address={youtube_link} autoPlay muted />
        </section>
      )}
    </article>
  );
}

/** Nothing for an empty text. */
const Text = ({ name, children }: { name: string; children: ReactNode }) =>
  children && (
    <section>
      <h3>{name}:</h3>
      <p>{children}</p>
    </section>
  );
