import type { Labels } from '.';

export const labels: Labels = {
  app_str_pending_post: ['Pending Post', 'लंबित पोस्ट'],
  app_str_pending_posts_hint: [
    'Posts that wait for your approval appear here.',
    'जो पोस्ट आपकी मंज़ूरी की राह देखती हैं, वे यहाँ दिखेंगी।',
  ],
};
