import type { Labels } from '.';

export const labels: Labels = {
  app_str_year: ['year', 'वर्ष'],
  app_str_jobs_hint: ['Jobs that members post appear here', 'सदस्य जो नौकरियाँ पोस्ट करेंगे, वे यहाँ दिखेंगी'],
  app_str_job_search_hint: ['Type a word from a job’s title', 'पद के नाम का कोई शब्द लिखें'],
  app_str_applied_jobs_hint: ['Jobs that you apply for appear here', 'जिन नौकरियों के लिए आप आवेदन करेंगे, वे यहाँ दिखेंगी'],
  app_str_checkout_job: ['Hey, Checkout this Job from', 'यह नौकरी देखिए:'],
  app_str_job_shared_at: ['at', '–'],
};
