/*
 * Builds a member's profile page from one load: the actions, the header, the job card and three
 * tabs. `loadProfile` gathers the profile, the visibility switches and the jobs, and `useLoad`
 * holds them as `page`. Changed profiles come back from the edit page, the header and the member
 * menu through `show`, which puts them into the loaded data without a request. `renew` and
 * `reload` fetch everything again. Whether the page belongs to the signed-in member follows from
 * the id and decides on requests, actions and tabs.
 */
import { LogOut, Pencil, Settings, TriangleAlert } from 'lucide-react';
import { ask } from '@/api/ask';
import { myJobs } from '@/api/jobs';
import {
  getProfile,
  getUserDynamicSettings,
  getUserDynamicSettingsFromVisitor,
  getVisitorProfile,
  type UserProfileData,
} from '@/api/profile';
import { IconButton } from '@/components/IconButton';
import { LoadedPage } from '@/components/LoadedPage';
import { Notice } from '@/components/Notice';
import { PullToRefresh } from '@/components/PullToRefresh';
import { Screen } from '@/components/Screen';
import { Tabs } from '@/components/Tabs';
import { useLoad } from '@/components/useLoad';
import { AssetPath } from '@/core/AssetPath';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { textOf } from '@/core/record';
import { MyGroupList } from '@/features/groups';
import { useStack } from '@/navigation/hooks';
import { showPage } from '@/navigation/RouteGenerator';
import { UserEditProfile } from '..';
import { askToSignOut } from '../record/askToSignOut';
import { getVisibilityOfField, profileSwitches } from '../record/privacy';
import { UserDynamicSettings } from '../settings/UserDynamicSettings';
import { JobSeekerCard } from './JobSeekerCard';
import { openMemberMenu } from './openMemberMenu';
import { ProfileHeader } from './ProfileHeader';
import { ProfileShimmer } from './ProfileShimmer';
import { UserPost } from './UserPost';
import { UserProfileVisitor } from './UserProfileVisitor';

/** Loads all that the page shows of a member. An empty id stands for the signed-in member. */
async function loadProfile(user_id: string) {
  const { application_id } = globals;
  // The page has already turned the member's own id into an empty one, so this test is enough to
  // pick the requests.
  const isOwn = user_id === '';
  // The requests run side by side. The profile and the settings are both required: if either
  // fails, the whole load fails.
  const [profile, settings, jobs] = await Promise.all([
    isOwn ? ask(getProfile) : ask(getVisitorProfile, { user_id }),
    isOwn
      ? ask(getUserDynamicSettings, { application_id })
      : ask(getUserDynamicSettingsFromVisitor, { application_id, user_id }),
    // Job details can only be loaded for the signed-in member. If that fails, the profile shows without them.
    isOwn ? ask(myJobs).catch(() => null) : null,
  ]);
  // Missing jobs, whether of another member or after a failed request, become an empty list, so
  // the page can simply test `jobs[0]`.
  return { profile: profile.data, switches: profileSwitches(settings.data), jobs: jobs?.data ?? [] };
}

/**
 * The profile of a member as others see it. Without an id, or with the member's own, it is theirs and can be edited.
 */
export function UserProfileTab({ userId }: { userId: string }) {
  const stack = useStack();
  // Members can also arrive here with their own id, for example from a link to themselves, and get
  // the same page as without one.
  const isOwn = userId === '' || userId === globals.userID;
  // From here on both forms are one: if the signed-in member is `5`, the ids `5` and `''` both
  // become `''`. The load and the tabs rely on this to recognise the member's own page.
  const shownId = isOwn ? '' : userId;
  const page = useLoad(shownId, () => loadProfile(shownId));
  const { data, reload, renew } = page;

  // Only the profile is exchanged; the switches and jobs of the last load stay. Before anything
  // has loaded there is nothing to merge into, so the call does nothing.
  const show = (profile: UserProfileData) => data && page.setData({ ...data, profile });
  const edit = () =>
    showPage<UserProfileData>(<UserEditProfile />, {
      // A saved record is shown at once, without waiting for the load that follows. If the page
      // closes without one, only that load runs.
      callback(saved) {
        if (saved) show(saved);
        // The job details are saved apart, so the saved profile doesn't have them.
        void renew();
      },
    });
  // The visibility switches belong to the loaded data, so coming back from the settings loads them
  // again.
  const openSettings = () => showPage(<UserDynamicSettings />, { callback: () => void renew() });

  // Settings and logout don't need the loaded data and stay usable while it is missing; the menu
  // for another member needs the profile and appears with it. The job card needs a first job and a
  // `looking_for_job` other than `0`. If the groups are hidden from the viewer, `MyGroupList`
  // isn't mounted at all, so its requests aren't sent either.
  return (
    <Screen
      title={label('app_str_title_profile', 'Profile')}
      actions={
        isOwn ? (
          <>
            <IconButton name={label('app_str_settings', 'Settings')} onClick={openSettings}>
              <Settings size={22} />
            </IconButton>
            <IconButton
              name={label('app_str_edit', 'Edit')}
              // The hidden button keeps its place, so that the others don't move under the finger.
              style={{ visibility: data ? undefined : 'hidden' }}
              onClick={edit}
            >
              <Pencil size={20} />
            </IconButton>
            <IconButton name={label('app_str_logout', 'Logout')} onClick={askToSignOut}>
              <LogOut size={20} color="var(--error)" />
            </IconButton>
          </>
        ) : (
          data && (
            <IconButton
              name={label('app_str_report_or_block', 'Report or block')}
              onClick={() => openMemberMenu(stack, data.profile, show)}
            >
              <TriangleAlert size={22} />
            </IconButton>
          )
        )
      }
    >
      <LoadedPage mayBeGone page={page} placeholder={<ProfileShimmer />}>
        {({ profile, switches, jobs }) => (
          <>
            {/* Pulling also refreshes the lists in the tabs. */}
            <PullToRefresh onRefresh={reload} />
            <ProfileHeader profile={profile} switches={switches} isOwn={isOwn} onChange={show} />
            {jobs[0] && textOf(profile.looking_for_job) !== '0' && <JobSeekerCard job={jobs[0]} />}
            <Tabs
              inScroller
              label={textOf(profile.name)}
              tabs={[
                {
                  id: 'about',
                  title: label('app_str_about', 'About'),
                  content: <UserProfileVisitor profile={profile} switches={switches} isOwn={isOwn} onEdit={edit} />,
                },
                { id: 'posts', title: label('app_str_home_tab_post', 'Posts'), content: <UserPost userId={shownId} /> },
                {
                  id: 'groups',
                  title: label('app_str_groups', 'Groups'),
                  content:
                    isOwn || getVisibilityOfField(switches, 'associated_groups') ? (
                      <MyGroupList userId={shownId} />
                    ) : (
                      <Notice
                        picture={<img src={AssetPath.group_hidden} alt="" width={130} />}
                        text={label('app_str_msg_private_group', 'oops! Group visibility is private')}
                      />
                    ),
                },
              ]}
            />
          </>
        )}
      </LoadedPage>
    </Screen>
  );
}
