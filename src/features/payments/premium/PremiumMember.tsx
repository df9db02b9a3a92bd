/*
 * Picks one of two pages by platform. On iOS it loads and shows a description without any way to
 * buy. Elsewhere it loads the member's current plan and shows either that plan or the benefits
 * with a button to the plans page. That page gets a callback which renews the loaded data, so a
 * plan bought there can replace the benefits here.
 */
import { ask } from '@/api/ask';
import { getCurrentSubscriptionPlan, getMembershipPageDetails } from '@/api/payments';
import { LoadedPage } from '@/components/LoadedPage';
import { PullToRefresh } from '@/components/PullToRefresh';
import { PaymentScreenLoader } from '@/components/placeholders/placeholders';
import { Screen } from '@/components/Screen';
import { SocialButton } from '@/components/SocialButton';
import { useLoad } from '@/components/useLoad';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { settings } from '@/core/settings';
import { useOpenPage } from '@/navigation/hooks';
import { isIOS } from '@/platform/device';
import { AlreadySubscribed } from './AlreadySubscribed';
import { Benefits } from './Benefits';
import { PaidTwice } from './PaidTwice';
import styles from './PremiumMember.module.css';
import { PremiumPlans } from './PremiumPlans';
import { hasPaidForOther } from './planPayments';

/** The page about the premium membership. On iPhones, the app may not sell any, so the page only describes it. */
export const PremiumMember = () => (isIOS ? <Description /> : <Membership />);

const title = () => label('app_str_support_club', 'Support the club');

function Description() {
  const { application_id } = globals;
  const page = useLoad(null, async () => (await ask(getMembershipPageDetails, { application_id })).data);
  return (
    <Screen title={title()}>
      <LoadedPage page={page} placeholder={<PaymentScreenLoader />}>
        {({ top_description }) => (
          <div className={styles.description}>
            <h2>{label('app_str_appname', '')}</h2>
            <p>{top_description}</p>
            {application_id === '2' && <p>{supportNumbers()}</p>}
          </div>
        )}
      </LoadedPage>
    </Screen>
  );
}

/**
 * Joins the configured numbers into the English text, so that two numbers A and B read "Call A or
 * B to learn". Being a function, it reads the settings and the label at render time.
 */
const supportNumbers = () =>
  label(
    'app_str_top_desc2',
    `Call ${settings.supportNumbers.join(' or ')} to learn how you can support the Varnaks Club.`,
  );

/**
 * The footer button depends on the state of the load: hidden while neither data nor a failure is
 * there, shown once the data says there is no plan, and hidden again when there is one.
 */
function Membership() {
  const openPage = useOpenPage();
  const page = useLoad(null, async () => {
    const { isCurrentPlan, data } = await ask(getCurrentSubscriptionPlan);
    // The second check needs the current plan's data, so it waits for the first request and is
    // skipped without a plan, which leaves `hasPaidTwice` false. If it throws, the whole load
    // fails, even though the plan was fetched.
    const hasPaidTwice = isCurrentPlan && (await hasPaidForOther(data));
    return { plan: isCurrentPlan ? data : null, hasPaidTwice };
  });
  const openPlans = () => openPage(<PremiumPlans />, { callback: () => void page.renew() });
  // If the request fails, the plans are offered all the same.
  const isOffered = page.data ? page.data.plan === null : page.failure !== null;
  return (
    <Screen
      title={title()}
      footer={
        isOffered && (
          <SocialButton
            text={label('app_str_show_premium_plans', 'Show premium plans').toUpperCase()}
            onClick={openPlans}
          />
        )
      }
    >
      <PullToRefresh onRefresh={page.reload} />
      <LoadedPage page={page} placeholder={<PaymentScreenLoader />}>
        {({ plan, hasPaidTwice }) =>
          plan ? (
            <>
              <AlreadySubscribed plan={plan} showsPrice isCard />
              {hasPaidTwice && <PaidTwice />}
            </>
          ) : (
            <Benefits />
          )
        }
      </LoadedPage>
    </Screen>
  );
}
