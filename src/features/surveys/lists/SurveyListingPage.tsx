/*
 * Shows the surveys of a group in two tabs, which hold the same list component, once without a
 * user id and once with the member's own. The group's creator also gets a button for a new survey.
 * When the page for that closes, the refresh signal is raised, and both lists listen to it.
 */
import { Plus } from 'lucide-react';
import { Screen } from '@/components/Screen';
import { Tabs } from '@/components/Tabs';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { CustomTopButton } from '@/features/dashboard/shared';
import { showPage } from '@/navigation/RouteGenerator';
import { CreateSurvey } from '..';
import { surveysRefresh } from '../surveysRefresh';
import { AllGroupSurveyPage } from './AllGroupSurveyPage';

interface SurveyListingPageProps {
  siteId: string;
  /** Whether the member created the group, and so may ask its members. */
  isGroupCreator: boolean;
  groupName: string;
  groupPicture: string;
}

/** The surveys of a group. */
export function SurveyListingPage({ isGroupCreator, ...group }: SurveyListingPageProps) {
  // The list needs only the site. The name and picture of the group are for the create page, which
  // gets the whole rest object.
  const { siteId } = group;
  const title = label('app_str_survey_list', 'Survey List');
  // The callback looks at no result, so the lists reload whatever the create page reports.
  const create = () =>
    showPage(<CreateSurvey {...group} />, {
      callback: () => surveysRefresh.raise(),
    });
  return (
    <Screen
      fills
      title={title}
      actions={
        isGroupCreator && (
          <CustomTopButton Icon={Plus} name={label('app_str_new_survey', 'New survey')} onClick={create} />
        )
      }
    >
      <Tabs
        label={title}
        tabs={[
          {
            id: 'group',
            title: label('app_str_group_survey', 'Group Survey'),
            content: <AllGroupSurveyPage siteId={siteId} userId="" />,
          },
          {
            id: 'own',
            title: label('app_str_my_survey', 'My Survey'),
            content: <AllGroupSurveyPage siteId={siteId} userId={globals.userID ?? ''} />,
          },
        ]}
      />
    </Screen>
  );
}
