import { door } from '@/navigation/door';

export const ViewGroup = door(() => import('./ViewGroup'), 'ViewGroup');
export const GroupPendingPost = door(() => import('./posts/GroupPendingPost'), 'GroupPendingPost');
export const TagGroupMember = door(() => import('./members/TagGroupMember'), 'TagGroupMember');
