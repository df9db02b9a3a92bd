import { FileText, Image } from 'lucide-react';
import type { MouseEvent } from 'react';
import { ask, closeIfRefused } from '@/api/ask';
import { acceptInvitation, cancelRequest, type PendingMember, pendingJoinMembers } from '@/api/groupPage';
import { ActionButton } from '@/components/ActionButton';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { Picture } from '@/components/Picture';
import { showPictures } from '@/components/pictures/showPictures';
import { Screen } from '@/components/Screen';
import { SidewaysRow } from '@/components/SidewaysRow';
import { AssetPath } from '@/core/AssetPath';
import { hasMoreUnlessZero } from '@/core/hasMoreUnlessZero';
import { label } from '@/core/LanguageLabels';
import { openWebPage } from '@/features/business-profile/shared';
import { Person } from '@/features/profile/shared';
import { useOpenPage } from '@/navigation/hooks';
import { showSheet } from '@/navigation/RouteGenerator';
import { lightHaptic } from '@/platform/device';
import { ViewGroup } from '..';
import { LoadMembers } from '../members/LoadMembers';
import { usePeople } from '../members/usePeople';
import { CancelReasonDialog } from './CancelReasonDialog';
import styles from './PendingReqListingScreen.module.css';

interface PendingReqListingScreenProps {
  siteId: string;
  /** The question that the group asks of those who join. Empty for none. */
  question: string;
  /** Called when a request has been answered. */
  onChange: () => void;
}

/** The people who ask to join a group, for those who decide on that. */
export function PendingReqListingScreen({ siteId, question, onChange }: PendingReqListingScreenProps) {
  const { list, hasJustMoved, takeOff } = usePeople(
    siteId,
    async (page) => {
      const { data, loadMore } = await ask(pendingJoinMembers, { site_id: siteId, page });
      return { items: data, more: hasMoreUnlessZero(loadMore) };
    },
    ({ request_id }) => request_id,
  );

  async function accept(member: PendingMember): Promise<void> {
    if (hasJustMoved(member)) return;
    void lightHaptic();
    const request = { id: member.request_id, user_id: member.id, site_id: siteId };
    if (await takeOff(member, () => ask(acceptInvitation, request))) onChange();
  }
  function decline(member: PendingMember): void {
    void lightHaptic();
    const send = async (reason: string) => {
      const request = { site_id: siteId, user_id: member.id, reason };
      if (!(await takeOff(member, () => closeIfRefused(ask(cancelRequest, request), close)))) return;
      close();
      onChange();
    };
    const close = showSheet(
      <CancelReasonDialog onSubmit={send}>
        {label('app_str_request_turned_away', '{name} will not join the group.').replace('{name}', () => member.name)}
      </CancelReasonDialog>,
      { dismissible: false },
    );
  }
  return (
    <Screen title={label('app_str_pending_req', 'Pending Request')}>
      <PaginationListing
        list={list}
        placeholder={<LoadMembers />}
        empty={
          <NoDataFound hint={label('app_str_pending_requests_hint', 'Those who ask to join the group appear here.')} />
        }
      >
        {(member) => (
          <Request
            member={member}
            question={question}
            onAccept={() => accept(member)}
            onDecline={() => decline(member)}
          />
        )}
      </PaginationListing>
    </Screen>
  );
}

interface RequestProps {
  member: PendingMember;
  question: string;
  onAccept: () => Promise<void>;
  onDecline: () => void;
}

function Request({ member, question, onAccept, onDecline }: RequestProps) {
  const { name, dynamic_field_value: answer, group_document, associated_groups } = member;
  const confirm = label('app_str_confirm', 'Confirm');
  const cancel = label('app_str_cancel', 'Cancel');
  return (
    <article className={styles.request}>
      <Person person={member} lines={[placeOf(member), question && answer ? `${question}: ${answer}` : answer]} />
      <div className={styles.answers}>
        <ActionButton aria-label={`${confirm}: ${name}`} onClick={onAccept}>
          {confirm}
        </ActionButton>
        <ActionButton aria-label={`${cancel}: ${name}`} onClick={onDecline}>
          {cancel}
        </ActionButton>
      </div>
      {group_document.front_full_url !== '' && <Proof address={group_document.front_full_url} />}
      {associated_groups.length > 0 && <OtherGroups groups={associated_groups} />}
    </article>
  );
}

/** "Anand, Gujarat - 388001", as far as it is known. */
function placeOf({ location: { city, state, pincode } }: PendingMember): string {
  if (!city || !state) return city;
  return pincode ? `${city}, ${state} - ${pincode}` : `${city}, ${state}`;
}

/** The file that somebody has sent with their request. */
function Proof({ address }: { address: string }) {
  const isPdf = address.toLowerCase().includes('.pdf');
  const Icon = isPdf ? FileText : Image;
  const view = ({ currentTarget }: MouseEvent) =>
    isPdf ? openWebPage(address) : showPictures([address], 0, { canSave: false, from: currentTarget });
  return (
    <div className={styles.proof}>
      <Icon size={30} aria-hidden="true" />
      <div>
        <strong>{label('app_str_verify_document', 'Verify Document')}</strong>
        <p>
          {label(
            'app_str_verify_document_desc',
            'Please verify uploaded document and click on confirm button after verify.',
          )}
        </p>
      </div>
      <ActionButton onClick={view}>{label('app_str_view', 'View')}</ActionButton>
    </div>
  );
}

function OtherGroups({ groups }: { groups: PendingMember['associated_groups'] }) {
  const openPage = useOpenPage();
  function open(groupId: string): void {
    void lightHaptic();
    openPage(<ViewGroup groupId={groupId} />);
  }
  return (
    <>
      <p className={styles.tag}>{label('app_str_associated_groups', 'Associated Groups')}</p>
      <SidewaysRow className={styles.groups}>
        {groups.map(({ id, name, logo }) => (
          <button key={id} type="button" onClick={() => open(id)}>
            <Picture src={logo} fallback={AssetPath.group_default} />
            <span>{name}</span>
          </button>
        ))}
      </SidewaysRow>
    </>
  );
}
