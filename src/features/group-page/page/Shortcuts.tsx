/*
 * Draws a row of buttons, each of which opens a page for the same group. Events, jobs and
 * documents are there whenever the row is; the ID card depends on the group, pending posts on
 * being the creator, and surveys on a stored debug setting. The row itself doesn't check
 * membership: AboutTab mounts it only for those who belong.
 */
import { BriefcaseBusiness, CalendarDays, ClipboardList, FileText, IdCard, Images } from 'lucide-react';
import { useEffect, useState } from 'react';
import { ButtonRow } from '@/components/ButtonRow';
import { PillButton } from '@/components/PillButton';
import { Section } from '@/components/Section';
import { label } from '@/core/LanguageLabels';
import { useObservable } from '@/core/observable';
import { thisBusinessId } from '@/core/ownBusiness';
import { Pref } from '@/core/Pref';
import { GroupIDCard, ViewBusinessGrpDocuments } from '@/features/documents';
import { EventsDashboard } from '@/features/events';
import { JobListing } from '@/features/jobs';
import { SurveyListingPage } from '@/features/surveys';
import { useOpenPage } from '@/navigation/hooks';
import { GroupPendingPost } from '../posts/GroupPendingPost';
import { coversOf } from './coversOf';
import styles from './Shortcuts.module.css';
import type { OpenedGroup } from './useGroup';

/** Buttons that lead to what the group has for its members. */
export function Shortcuts({ opened: { group, isCreator } }: { opened: OpenedGroup }) {
  // Observed and not read once, so that the row is drawn again with the right value when the id
  // changes. An empty id means that there is no business.
  const hasBusiness = useObservable(thisBusinessId) !== '';
  // Starts as false, so the survey button is absent at first and can appear a moment later, once
  // the setting has been read.
  const [isDebugEnabled, setDebugEnabled] = useState(false);
  useEffect(() => {
    // Runs once for each mounting, because of the empty dependency list. A setting changed while
    // the row is on screen shows up only after it is mounted again.
    void Pref.getBool(Pref.enabledDebugToast, false).then(setDebugEnabled);
  }, []);
  const open = useOpenPage({ isFelt: true });
  const { id, name } = group;
  // Creating the element here doesn't run the survey page yet; that happens when it is opened. The
  // index 0 always has a picture, since coversOf falls back to the group's default image and then
  // to a built-in one.
  const surveys = (
    <SurveyListingPage siteId={id} isGroupCreator={isCreator} groupName={name} groupPicture={coversOf(group)[0]} />
  );
  return (
    <Section title={label('app_str_featured', 'Featured')} className={styles.shortcuts}>
      <ButtonRow>
        {isDebugEnabled && (
          <PillButton Icon={ClipboardList} onClick={() => open(surveys)}>
            {label('app_str_survey', 'Survey')}
          </PillButton>
        )}
        <PillButton Icon={CalendarDays} onClick={() => open(<EventsDashboard siteId={id} />)}>
          {label('app_str_events', 'Events')}
        </PillButton>
        <PillButton Icon={BriefcaseBusiness} onClick={() => open(<JobListing siteId={id} hasBusiness={hasBusiness} />)}>
          {label('app_str_jobs', 'Jobs')}
        </PillButton>
        <PillButton
          Icon={FileText}
          onClick={() => open(<ViewBusinessGrpDocuments businessId={id} type="group" isCreator={isCreator} />)}
        >
          {label('app_str_documents', 'Documents')}
        </PillButton>
        {group.is_idcard_enable && (
          <PillButton Icon={IdCard} onClick={() => open(<GroupIDCard siteId={id} isAdmin={isCreator} />)}>
            {label('app_str_group_id_card', 'My ID Card')}
          </PillButton>
        )}
        {isCreator && (
          <PillButton Icon={Images} onClick={() => open(<GroupPendingPost siteId={id} />)}>
            {label('app_str_pending_posts', 'Pending Posts')}
          </PillButton>
        )}
      </ButtonRow>
    </Section>
  );
}
