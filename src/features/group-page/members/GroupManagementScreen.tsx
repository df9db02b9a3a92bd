import { type ReactNode, useRef, useState } from 'react';
import { ask, closeIfRefused } from '@/api/ask';
import {
  designationList,
  removeGroupMember,
  type SiteMember,
  type SiteMembersData,
  siteMembers,
  siteRoles,
} from '@/api/groupPage';
import { DialogWithTextfield } from '@/components/dialogs/DialogWithTextfield';
import { Fields } from '@/components/Form';
import { ListBody } from '@/components/ListBody';
import { LoadedPage } from '@/components/LoadedPage';
import { Note } from '@/components/Note';
import { PullToRefresh } from '@/components/PullToRefresh';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { hasMore } from '@/components/usePagedList';
import { choiceText } from '@/core/choiceText';
import { label } from '@/core/LanguageLabels';
import { showDialog } from '@/navigation/RouteGenerator';
import { lightHaptic } from '@/platform/device';
import styles from './GroupManagementScreen.module.css';
import { LoadMembers } from './LoadMembers';
import { MemberList } from './MemberList';
import { type Choices, type Office, OfficeForm, officeOf, unnamed } from './OfficeForm';
import { usePeople } from './usePeople';

interface GroupManagementScreenProps {
  siteId: string;
  onRemoved: () => void;
}

type Part = 'creator' | 'managements' | 'members';
interface Belonging {
  member: SiteMember;
  part: Part;
}
const parts: readonly Part[] = ['creator', 'managements', 'members'];
const belongingsIn = (data: SiteMembersData): Belonging[] =>
  parts.flatMap((part) => data[part].map((member) => ({ member, part })));

/** Shows a group's creator what everybody is in it, and lets them remove members. */
export function GroupManagementScreen({ siteId, onRemoved }: GroupManagementScreenProps) {
  const scroller = useRef<HTMLElement>(null);
  const [office, setOffice] = useState(unnamed);
  const choices = useLoad(siteId, async () => {
    const [roles, designations] = await Promise.all([
      ask(siteRoles, { site_id: siteId }),
      ask(designationList, { site_id: siteId }),
    ]);
    return { roles: roles.data, designations: designations.data };
  });
  const { list, takeOff } = usePeople(
    siteId,
    async (page) => {
      const { data, loadMore } = await ask(siteMembers, { site_id: siteId, page });
      return { items: belongingsIn(data), more: hasMore(loadMore) };
    },
    ({ member, part }) => `${part} ${member.id}`,
  );

  function show(shown: Office): void {
    void lightHaptic();
    setOffice(shown);
    scroller.current?.scrollTo({ top: 0, behavior: 'smooth' });
  }
  function remove(belonging: Belonging): void {
    const { id, name } = belonging.member;
    const send = async (reason: string) => {
      const request = { site_id: siteId, user_id: id, reason };
      const isGone = await takeOff(belonging, () => closeIfRefused(ask(removeGroupMember, request), close));
      if (!isGone) return;
      close();
      onRemoved();
    };
    const close = showDialog(
      <DialogWithTextfield
        deletes
        title={label('app_str_remove_member_desc', 'Why do you want to remove this member?')}
        quotedText={name}
        fieldLabel={label('app_str_enter_remove_member_reason', 'Reason')}
        buttonLabel={label('app_str_remove_member', 'Remove member')}
        customValidator={(reason) => reason.trim() === '' && label('app_str_delete_reason', 'Please enter reason')}
        onSubmit={send}
      />,
    );
  }

  const drawForm = (known: Choices) => (
    <OfficeForm siteId={siteId} choices={known} office={office} onChange={setOffice} />
  );
  const titles: Record<Part, string> = {
    creator: label('app_str_creator_admin', 'Creator(Admin)'),
    managements: label('app_str_manager', 'Managers'),
    members: label('app_str_members', 'Members'),
  };
  return (
    <Screen title={label('app_str_group_management', 'Group Management')} contentRef={scroller}>
      <PullToRefresh onRefresh={() => Promise.all([choices.reload(), list.refresh()])} />
      <Fields className={styles.form}>
        <Note>
          {label(
            'app_str_management_unsaved',
            'This form only shows what members are in the group. Nothing in it is saved.',
          )}
        </Note>
        <LoadedPage page={choices} placeholder={drawForm({ roles: [], designations: [] })}>
          {drawForm}
        </LoadedPage>
      </Fields>
      <ListBody list={list} placeholder={<LoadMembers hasTitle />}>
        {parts.map((part) => (
          <People key={part} title={titles[part]} belongings={list.items.filter((one) => one.part === part)}>
            {(belonging) =>
              part === 'creator' ? (
                <button type="button" onClick={() => show({ ...office, name: belonging.member.name })}>
                  <Member {...belonging} isReadOnly />
                </button>
              ) : (
                <Member
                  {...belonging}
                  onEdit={() => show(officeOf(belonging.member, choices.data))}
                  onRemove={() => remove(belonging)}
                />
              )
            }
          </People>
        ))}
      </ListBody>
    </Screen>
  );
}

interface PeopleProps {
  title: string;
  belongings: readonly Belonging[];
  children: (belonging: Belonging) => ReactNode;
}

function People({ title, belongings, children }: PeopleProps) {
  if (belongings.length === 0) return null;
  return (
    <section className={styles.people}>
      <h2>{title}</h2>
      <ul>
        {belongings.map((belonging) => (
          <li key={belonging.member.id}>{children(belonging)}</li>
        ))}
      </ul>
    </section>
  );
}

interface MemberProps {
  member: SiteMember;
  isReadOnly?: boolean;
  onEdit?: () => void;
  onRemove?: () => void;
}

const nothing = () => {};

const Member = ({ member, isReadOnly, onEdit = nothing, onRemove = nothing }: MemberProps) => (
  <MemberList
    name={member.name}
    photoUrl={member.profile_url}
    secondLine={label('app_str_joined_since', 'Joined since {date}').replace('{date}', member.created_date)}
    thirdLine={choiceText(member.designation_name) || member.custom_designation_name}
    isReadOnly={isReadOnly}
    onEdit={onEdit}
    onRemove={onRemove}
  />
);
