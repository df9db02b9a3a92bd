import { Flag, Pencil, Trash2 } from 'lucide-react';
import { orRenew } from '@/api/ask';
import type { Post } from '@/api/posts';
import { showMenu } from '@/components/sheets';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { fetchOrTell } from '@/core/MyApp';
import { showPage } from '@/navigation/RouteGenerator';
import { isIOS, lightHaptic } from '@/platform/device';
import { AddNewPostPage } from '..';
import { loadPost } from '../store';

interface PostMenuOptions {
  groupId?: string;
  mayChange: boolean;
  onDelete: () => void;
  onReport: () => void;
}

/** Opens the menu of a post. Its author can change and delete the post, everybody else can report it. */
export function openPostMenu(post: Post, { groupId = '', mayChange, onDelete, onReport }: PostMenuOptions): void {
  if (isIOS) void lightHaptic();
  const isOwn = post.user.id !== '' && post.user.id === globals.userID;
  if (!isOwn || !mayChange) {
    showMenu([{ Icon: Flag, text: label('app_str_report_post', 'Report Post'), run: onReport }]);
    return;
  }
  async function edit(): Promise<void> {
    // Saving sends the whole post back, and that in the list may be old.
    const latest = await fetchOrTell(() => orRenew(loadPost(post.id)));
    if (!latest) return;
    showPage(<AddNewPostPage isFromEditPost existingData={latest} isFromGrouping={groupId !== ''} post_id={groupId} />);
  }
  showMenu([
    { Icon: Trash2, text: label('app_str_delete_post', 'Delete post'), isRed: true, run: onDelete },
    { Icon: Pencil, text: label('app_str_edit_post', 'Edit post'), run: edit },
  ]);
}
