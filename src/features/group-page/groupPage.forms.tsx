import type { Forms } from '@/testing/forms';

export const forms: Forms = {
  'joining/CancelReasonDialog.tsx': 'a back press doesn’t close it',
  'members/MemberSearchBox.tsx': 'a search',
  'members/TagGroupMember.tsx': 'nothing is typed',
};
