import {
  BriefcaseBusiness,
  CalendarDays,
  ClipboardList,
  FileText,
  IdCard,
  Images,
  type LucideIcon,
} from 'lucide-react';
import { type ReactNode, useEffect, useState } from 'react';
import { SidewaysRow } from '@/components/SidewaysRow';
import { label } from '@/core/LanguageLabels';
import { useObservable } from '@/core/observable';
import { thisBusinessId } from '@/core/ownBusiness';
import { Pref } from '@/core/Pref';
import { GroupIDCard, ViewBusinessGrpDocuments } from '@/features/documents';
import { EventsDashboard } from '@/features/events';
import { JobListing } from '@/features/jobs';
import { SurveyListingPage } from '@/features/surveys';
import { GroupPendingPost } from '../posts/GroupPendingPost';
import { coversOf } from './coversOf';
import styles from './Shortcuts.module.css';
import type { OpenedGroup } from './useGroup';
import { useOpenPage } from './useOpenPage';

/** The ways to what belongs to the group's members. */
export function Shortcuts({ opened: { group, isCreator } }: { opened: OpenedGroup }) {
  const hasBusiness = useObservable(thisBusinessId) !== '';
  const [isDebugEnabled, setDebugEnabled] = useState(false);
  useEffect(() => {
    void Pref.getBool(Pref.enabledDebugToast, false).then(setDebugEnabled);
  }, []);
  const { id, name } = group;
  const surveys = (
    <SurveyListingPage siteId={id} isGroupCreator={isCreator} groupName={name} groupPicture={coversOf(group)[0]} />
  );
  return (
    <section className={styles.shortcuts}>
      <h2>{label('app_str_featured', 'Featured')}</h2>
      <SidewaysRow>
        {isDebugEnabled && <Chip Icon={ClipboardList} text={label('app_str_survey', 'Survey')} page={surveys} />}
        <Chip Icon={CalendarDays} text={label('app_str_events', 'Events')} page={<EventsDashboard siteId={id} />} />
        <Chip
          Icon={BriefcaseBusiness}
          text={label('app_str_jobs', 'Jobs')}
          page={<JobListing siteId={id} hasBusiness={hasBusiness} />}
        />
        <Chip
          Icon={FileText}
          text={label('app_str_documents', 'Documents')}
          page={<ViewBusinessGrpDocuments businessId={id} type="group" isCreator={isCreator} />}
        />
        {group.is_idcard_enable && (
          <Chip
            Icon={IdCard}
            text={label('app_str_group_id_card', 'My ID Card')}
            page={<GroupIDCard siteId={id} isAdmin={isCreator} />}
          />
        )}
        {isCreator && (
          <Chip
            Icon={Images}
            text={label('app_str_pending_posts', 'Pending Posts')}
            page={<GroupPendingPost siteId={id} />}
          />
        )}
      </SidewaysRow>
    </section>
  );
}

function Chip({ Icon, text, page }: { Icon: LucideIcon; text: string; page: ReactNode }) {
  const open = useOpenPage();
  return (
    <button type="button" className={styles.chip} onClick={() => open(page)}>
      <Icon size={16} aria-hidden="true" />
      {text}
    </button>
  );
}
