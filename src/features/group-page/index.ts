import { lazyScreen } from '@/navigation/lazyScreen';

export const ViewGroup = lazyScreen(() => import('./ViewGroup'), 'ViewGroup');
export const GroupPendingPost = lazyScreen(() => import('./posts/GroupPendingPost'), 'GroupPendingPost');
export const TagGroupMember = lazyScreen(() => import('./members/TagGroupMember'), 'TagGroupMember');
