import { Flag, Pencil, Trash2 } from 'lucide-react';
import type { Post } from '@/api/posts';
import { showMenu } from '@/components/sheets';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { rootStack } from '@/navigation/PageStack';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { isIOS, lightHaptic } from '@/platform/device';
import { AddNewPostPage } from '..';

export type PostChange = 'edited' | 'deleted' | 'moderated';

interface PostMenuOptions {
  groupId?: string;
  /** Lists that can't follow a change don't offer any. */
  onChange?: (change: PostChange) => void;
  onDelete: () => void;
  onReport: () => void;
}

/** The author can change and delete a post, everybody else can report it. */
export function openPostMenu(post: Post, { groupId = '', onChange, onDelete, onReport }: PostMenuOptions): void {
  if (isIOS) void lightHaptic();
  const isOwn = post.user.id !== '' && post.user.id === globals.userID;
  if (!isOwn || !onChange) {
    showMenu([{ Icon: Flag, text: label('app_str_report_post', 'Report Post'), run: onReport }]);
    return;
  }
  const edit = () =>
    RouteGenerator.newPageWithouName(
      rootStack,
      <AddNewPostPage
        isFromEditPost
        existingData={post}
        isFromGrouping={groupId !== ''}
        post_id={groupId}
        callback={() => onChange('edited')}
      />,
    );
  showMenu([
    { Icon: Trash2, text: label('app_str_delete_post', 'Delete post'), run: onDelete },
    { Icon: Pencil, text: label('app_str_edit_post', 'Edit post'), run: edit },
  ]);
}
