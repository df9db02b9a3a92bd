import type { Labels } from '.';

export const labels: Labels = {
  app_str_year: ['year', 'वर्ष'],
  app_str_checkout_job: ['Hey, Checkout this Job from', 'यह नौकरी देखिए:'],
  app_str_job_shared_at: ['at', '–'],
};
