import { UserNotVerifyDialog, UserUnderVerificationDialog } from '@/components/dialogs/verificationDialogs';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { offerVerification, verification } from '@/features/dashboard/shared';
import { rootStack } from '@/navigation/PageStack';
import { RouteGenerator, showDialog } from '@/navigation/RouteGenerator';
import { AddNewPostPage } from '..';

/** The group that a post is written for. */
export interface PostingGroup {
  id: string;
  creatorId: string;
  /** Its creator looks at the others' posts first. */
  postModerate: boolean;
  isJoined: boolean;
}

/** Where the club verifies its members, only those may write. The others are told what to do. */
function mayWrite(): boolean {
  const state = verification.state.value;
  if (!verification.isRequired.value || state === '2') return true;
  if (state === '') offerVerification();
  else if (state === '1') showDialog(<UserUnderVerificationDialog verification="post" />);
  else showDialog(<UserNotVerifyDialog verification="post" />);
  return false;
}

/** Opens an empty post, for everybody or for the group. */
export function startPost(group?: PostingGroup, onPosted?: () => void): void {
  if (!mayWrite()) return;
  if (group && !group.isJoined) {
    MyApp.showSnackBar(label('app_str_join_group_to_post', 'Please join group to upload post'));
    return;
  }
  const place = group && {
    isFromGrouping: true,
    post_id: group.id,
    isActive: group.postModerate && group.creatorId !== globals.userID,
  };
  RouteGenerator.newPageWithouName(rootStack, <AddNewPostPage {...place} callback={onPosted} />);
}
