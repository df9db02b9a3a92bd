import type { Labels } from '.';

export const labels: Labels = {
  app_str_pending_post: ['Pending Post', 'लंबित पोस्ट'],
};
