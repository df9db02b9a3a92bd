import type { Labels } from '.';

export const labels: Labels = {
  app_str_unsaved_changes: [
    'Your changes aren’t saved yet. Leave without them?',
    'आपके बदलाव अभी सहेजे नहीं गए हैं। क्या उनके बिना बाहर जाना है?',
  ],
  app_str_leave: ['Leave', 'बाहर जाएँ'],
};
