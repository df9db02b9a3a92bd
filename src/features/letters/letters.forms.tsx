/*
 * Registers, under the name of its source file, an opener that shows `HtmlEditorExample` with a
 * fixed sample letter.
 */
import type { Forms } from '@/testing/forms';
import { HtmlEditorExample } from './HtmlEditorExample';

const letter = {
  siteId: '5',
  groupName: 'Weavers Circle',
  memberId: '6',
  memberName: 'Vikram',
  template: { id: '1', name: 'Invitation', description: '' },
};

export const forms: Forms = {
  'HtmlEditorExample.tsx': { open: () => <HtmlEditorExample letter={letter} /> },
};
