/*
 * Shows a group's people in sections, fed by two separate requests. The page load brings the
 * creator and the managers, while a paged search brings the other members, so a search text
 * narrows only the latter. Whether the viewer created the group, joined it or finds it public
 * decides if the other members are asked for at all. Pulling down, or a removal on the management
 * page, loads both sources again. All contact buttons share one map of drafts, which lives as long
 * as this component.
 */
import { Settings } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { ask } from '@/api/ask';
import { type SiteMember, type SiteMembersData, searchSiteMembers, siteMembers } from '@/api/groupPage';
import type { Site } from '@/api/groups';
import { IconButton } from '@/components/IconButton';
import { ListBody } from '@/components/ListBody';
import { LoadedPage } from '@/components/LoadedPage';
import { NoDataFound } from '@/components/Notice';
import { ListRows } from '@/components/PaginationListing';
import { Parts } from '@/components/Parts';
import { PullToRefresh } from '@/components/PullToRefresh';
import { Screen } from '@/components/Screen';
import { Section } from '@/components/Section';
import { useLoad } from '@/components/useLoad';
import { hasMore, usePagedList } from '@/components/usePagedList';
import { useResultsTold } from '@/components/useResultsTold';
import { choiceText } from '@/core/choiceText';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { Person } from '@/features/profile/shared';
import { useOpenPage } from '@/navigation/hooks';
import { ContactButtons, type Drafts } from './ContactButtons';
import { GroupManagementScreen } from './GroupManagementScreen';
import styles from './GroupMembers.module.css';
import { LoadMembers } from './LoadMembers';
import { MemberSearchBox } from './MemberSearchBox';

interface GroupMembersProps {
  group: Site;
  /** Null until the page has them. */
  members: SiteMembersData | null;
  /** Called when somebody has been removed. */
  onChange: () => void;
}

/** The people of a group: those who run it and, for those who may know them, its other members. */
export function GroupMembers({ group, members, onChange }: GroupMembersProps) {
  const openPage = useOpenPage();
  // The creator gets the management button and no contact buttons in the creator's section.
  const isCreator = group.created_by.id === globals.userID;
  // One of the three is enough. Somebody who has not joined a private group that another person
  // created gets false, and then sees only the management and the creator.
  const showsMembers = isCreator || group.visibility === 'Public' || group.is_joined_user;
  const [searchText, setSearchText] = useState('');
  // The map is made once and has no setter: every render passes on the same object, and changing
  // its content draws nothing anew. Creating it in the render itself would lose the drafts each
  // time.
  const [drafts] = useState<Drafts>(() => new Map());

  // Only page 1 is asked for, since just creator and managements are read from the answer. The
  // other members come page by page from the list below.
  const page = useLoad(group.id, async () => (await ask(siteMembers, { site_id: group.id, page: 1 })).data, {
    stored: async () => members,
  });
  // The text in the list's key is also the one sent with each page number, so later pages continue
  // the same search.
  const list = usePagedList({ searchText }, async (number) => {
    // The hook has to run in every render, so the check sits in here. An empty last page stands in
    // for the answer, and no request goes out for members the viewer may not see.
    if (!showsMembers) return { items: [], more: false };
    const { data, loadMore, total } = await ask(searchSiteMembers, { site_id: group.id, searchText, page: number });
    return { items: data.members, more: hasMore(loadMore), total };
  });
  useResultsTold(searchText, { ...list, none: nobodyFound() });
  // Starts both loads at once; the promise is fulfilled when both are done.
  const refresh = () => Promise.all([page.reload(), list.refresh()]);

  function manage(): void {
    // The refresh isn't awaited, so onChange runs while the lists are still loading.
    const onRemoved = () => {
      void refresh();
      onChange();
    };
    openPage(<GroupManagementScreen siteId={group.id} onRemoved={onRemoved} />);
  }
  // For managers and ordinary members. The creator's row builds its own buttons, because it also
  // has to tell through hasLetter whether the viewer has joined.
  const contact = (person: SiteMember) => <ContactButtons person={person} group={group} drafts={drafts} />;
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
      <LoadedPage page={page} placeholder={<LoadMembers hasTitle />}>
        {({ creator, managements }) => {
          // Only managers see who has which role.
          const isManager = managements.some(({ id }) => id === globals.userID);
          // Gives an empty text to everybody else. A manager reads “Manager | President” where
          // others read “| President”, and Person leaves out a line that is empty altogether. The
          // creator counts as a manager here only if managements lists them.
          const roleOf = ({ role_name }: SiteMember) => (isManager ? choiceText(role_name) : '');
          return (
            <>
              {managements.length > 0 && (
                <Section className={styles.section} title={label('app_str_management', 'Management')}>
                  <People
                    people={managements}
                    linesOf={(one) => [
                      roleOf(one) + (one.designation_name && ` | ${choiceText(one.designation_name)}`),
                    ]}
                  >
                    {contact}
                  </People>
                </Section>
              )}
              {creator.length > 0 && (
                <Section className={styles.section} title={label('app_str_creator_admin', 'Creator(Admin)')}>
                  <People people={creator} linesOf={(one) => [roleOf(one)]}>
                    {(person) =>
                      !isCreator && (
                        <ContactButtons
                          person={person}
                          group={group}
                          drafts={drafts}
                          hasLetter={group.is_joined_user}
                        />
                      )
                    }
                  </People>
                </Section>
              )}
            </>
          );
        }}
      </LoadedPage>
      {showsMembers && page.data && (
        <Section className={styles.section} title={label('app_str_members', 'Members')}>
          <MemberSearchBox onSearch={setSearchText} />
          <ListBody
            list={list}
            placeholder={<LoadMembers />}
            empty={
              searchText === '' ? (
                <NoDataFound hint={label('app_str_group_members_hint', 'Those who join the group appear here.')} />
              ) : (
                <NoDataFound text={nobodyFound()} />
              )
            }
          >
            <ListRows list={list}>
              {(one) => (
                <Person person={one} lines={[one.custom_designation_name, choiceText(one.designation_name)]}>
                  {contact(one)}
                </Person>
              )}
            </ListRows>
          </ListBody>
        </Section>
      )}
    </Screen>
  );
}

/**
 * A function rather than a constant, so the label is looked up at each call and not once when the
 * module loads.
 */
const nobodyFound = () =>
  label(
    'app_str_no_member_found',
    'Nobody found. The search looks through “Members” only, not through the sections above.',
  );

/**
 * Person uses each line as its React key, so the non-empty lines returned for one person have to
 * differ from each other.
 */
interface PeopleProps {
  people: readonly SiteMember[];
  /** Returns the lines below somebody's name. */
  linesOf: (person: SiteMember) => string[];
  /** The buttons of a row. */
  children: (person: SiteMember) => ReactNode;
}

/**
 * Draws the people whom Parts hands over as shown, not the whole array, and calls linesOf and
 * children once for each of them.
 */
const People = ({ people, linesOf, children }: PeopleProps) => (
  <Parts items={people}>
    {(shown) => (
      <ul className={styles.people}>
        {shown.map((person) => (
          <li key={person.id}>
            <Person person={person} lines={linesOf(person)}>
              {children(person)}
            </Person>
          </li>
        ))}
      </ul>
    )}
  </Parts>
);
