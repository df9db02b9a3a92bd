import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { isHeldBack, offerVerification, verification } from '@/features/dashboard/shared';
import { showPage } from '@/navigation/RouteGenerator';
import { AddNewPostPage } from '..';

/** The group that a post is for. */
export interface PostingGroup {
  id: string;
  creatorId: string;
  /** Whether the group's creator looks at posts of others before they are published. */
  postModerate: boolean;
  isJoined: boolean;
}

/** Whether the member may write posts. If the club verifies its members, others may not, and are told what to do. */
function mayWrite(): boolean {
  if (verification.isRequired.value && verification.state.value === '') {
    offerVerification();
    return false;
  }
  return !isHeldBack('post');
}

/** Opens the form for a new post, for everybody or for a group. */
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
  showPage(<AddNewPostPage {...place} callback={onPosted} />);
}
