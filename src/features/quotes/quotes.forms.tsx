/*
 * Tells the form tests how to open the forms of this feature. The draft has no page of its own, so
 * it is reached through the editor, and "unsent" gives the reason why its fields aren't sent.
 */
import type { Forms } from '@/testing/forms';
import { PreviewQuote } from './preview/PreviewQuote';
import { WriteQuote } from './WriteQuote';

export const forms: Forms = {
  'layers/useDraft.ts': {
    open: () => <WriteQuote openingSource="bottomTab" />,
    unsent: 'they are for the look of the picture',
  },
  'preview/PreviewQuote.tsx': {
    open: () => (
      <PreviewQuote
        picture={new File([], 'quote.png')}
        templateId="1"
        templateFileName=""
        categoryName=""
        groupId={0}
        isPostModerate={false}
      />
    ),
  },
};
