import { Settings } from 'lucide-react';
import { type ReactNode, useId, useState } from 'react';
import { ask } from '@/api/ask';
import { type SiteMember, type SiteMembersData, searchSiteMembers, siteMembers } from '@/api/groupPage';
import type { Site } from '@/api/groups';
import { IconButton } from '@/components/IconButton';
import { LoadedPage } from '@/components/LoadedPage';
import { PullToRefresh } from '@/components/PullToRefresh';
import { LoadBusinessListing } from '@/components/placeholders/placeholders';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { hasMore, usePagedList } from '@/components/usePagedList';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { ContactButtons, type Drafts } from './ContactButtons';
import { GroupManagementScreen } from './GroupManagementScreen';
import styles from './GroupMembers.module.css';
import { ListBody } from './ListBody';
import { MemberSearchBox } from './MemberSearchBox';
import { Person } from './Person';

interface GroupMembersProps {
  group: Site;
  /** Nothing until the page has them. */
  members: SiteMembersData | null;
  /** Somebody has been removed. */
  onChange: () => void;
}

/** The people of a group: who runs it, and to those who may know it, who else belongs to it. */
export function GroupMembers({ group, members, onChange }: GroupMembersProps) {
  const stack = useStack();
  const isCreator = group.created_by.id === globals.userID;
  const showsMembers = isCreator || group.visibility === 'Public' || group.is_joined_user;
  const [searchText, setSearchText] = useState('');
  const [drafts] = useState<Drafts>(() => new Map());

  const page = useLoad(group.id, async () => (await ask(siteMembers, { site_id: group.id, page: 1 })).data, {
    stored: async () => members,
  });
  const list = usePagedList({ searchText }, async (number) => {
    if (!showsMembers) return { items: [], more: false };
    const { data, loadMore } = await ask(searchSiteMembers, { site_id: group.id, searchText, page: number });
    return { items: data.members, more: hasMore(loadMore) };
  });
  const refresh = () => Promise.all([page.reload(), list.refresh()]);

  function manage(): void {
    const onRemoved = () => {
      void refresh();
      onChange();
    };
    RouteGenerator.newPageWithouName(stack, <GroupManagementScreen siteId={group.id} onRemoved={onRemoved} />);
  }
  return (
    <Screen
      title={label('app_str_members', 'Members')}
      actions={
        isCreator && (
          <IconButton name={label('app_str_group_management', 'Group Management')} onClick={manage}>
            <Settings size={22} />
          </IconButton>
        )
      }
    >
      <PullToRefresh onRefresh={refresh} />
      <LoadedPage page={page} placeholder={<LoadBusinessListing />}>
        {({ creator, managements }) => (
          <>
            <Leaders group={group} creator={creator} managements={managements} drafts={drafts} />
            {showsMembers && (
              <Section title={label('app_str_members', 'Members')}>
                <MemberSearchBox onSearch={setSearchText} />
                <ListBody list={list}>
                  <ul className={styles.members}>
                    {list.items.map((person) => (
                      <li key={person.id}>
                        <Person
                          person={person}
                          details={<Titles texts={[person.custom_designation_name, person.designation_name]} />}
                        >
                          <ContactButtons person={person} group={group} drafts={drafts} />
                        </Person>
                      </li>
                    ))}
                  </ul>
                </ListBody>
              </Section>
            )}
          </>
        )}
      </LoadedPage>
    </Screen>
  );
}

interface LeadersProps extends Pick<SiteMembersData, 'creator' | 'managements'> {
  group: Site;
  drafts: Drafts;
}

/** Their roles are for one another's eyes only. */
function Leaders({ group, creator, managements, drafts }: LeadersProps) {
  const isOneOfThem = managements.some(({ id }) => id === globals.userID);
  const isCreator = group.created_by.id === globals.userID;
  const roleOf = ({ role_name }: SiteMember) => (isOneOfThem ? role_name : '');
  const titleOf = (person: SiteMember) =>
    roleOf(person) + (person.designation_name === '' ? '' : ` | ${person.designation_name}`);
  return (
    <>
      {managements.length > 0 && (
        <Section title={label('app_str_management', 'Management')}>
          <ul>
            {managements.map((person) => (
              <li key={person.id}>
                <Person person={person} details={<Titles texts={[titleOf(person)]} />}>
                  <ContactButtons person={person} group={group} drafts={drafts} />
                </Person>
              </li>
            ))}
          </ul>
        </Section>
      )}
      {creator.length > 0 && (
        <Section title={label('app_str_creator_admin', 'Creator(Admin)')}>
          <ul>
            {creator.map((person) => (
              <li key={person.id}>
                <Person person={person} details={<Titles texts={[roleOf(person)]} />}>
                  {!isCreator && (
                    <ContactButtons person={person} group={group} drafts={drafts} hasLetter={group.is_joined_user} />
                  )}
                </Person>
              </li>
            ))}
          </ul>
        </Section>
      )}
    </>
  );
}

const Titles = ({ texts }: { texts: readonly string[] }) =>
  texts.map((text) => text !== '' && <p key={text}>{text}</p>);

function Section({ title, children }: { title: string; children: ReactNode }) {
  const id = useId();
  return (
    <section className={styles.section} aria-labelledby={id}>
      <h2 id={id}>{title}</h2>
      {children}
    </section>
  );
}
