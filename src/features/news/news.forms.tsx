import { ask } from '@/api/ask';
import { newsDetails } from '@/api/news';
import type { Forms } from '@/testing/forms';
import { CommentScreen } from './comments/CommentScreen';
import { AddMoreLocation } from './writing/AddMoreLocation';
import { NewsSettings } from './writing/NewsSettings';
import { WriteNewsScreen } from './writing/WriteNewsScreen';

export const forms: Forms = {
  'comments/CommentScreen.tsx': { open: () => <CommentScreen item={{ id: '10', type: 'news' }} /> },
  'writing/AddMoreLocation.tsx': {
    open: (handOn) => <AddMoreLocation states={[]} district={[]} onSave={handOn} />,
    steps: [
      { turn: { 'All in Gujarat': 'states.0: none → Gujarat', Surat: 'district.0: none → Surat' }, press: 'Save' },
    ],
  },
  'writing/NewsSettings.tsx': {
    open: () => <NewsSettings />,
    steps: [{ turn: { Community: 'category_ids:  → 701' }, press: 'Save' }],
    sends: 'saveUserInterestinNews',
  },
  'writing/WriteNewsScreen.tsx': {
    open: async () => {
      const { data } = await ask(newsDetails, { news_id: '10' });
      return <WriteNewsScreen article={data.newsDetails} />;
    },
    steps: [
      {
        turn: {
          'News Category': 'category_id: 703 → 701',
          'Comment Allowed?': 'comment_allowed: 1 → 0',
          'Breaking News?': 'is_breaking: 0 → 1',
          'Featured News?': 'is_featured: 1 → 0',
        },
        press: 'Publish',
      },
    ],
    edits: ['News Headline *', 'Description'],
    sends: 'createUpdateNews',
  },
};
