import type { Labels } from '.';

export const labels: Labels = {
  app_str_year: ['वर्ष', ''],
  app_str_jobs_hint: ['सदस्य जो नौकरियाँ पोस्ट करेंगे, वे यहाँ दिखेंगी', ''],
  app_str_job_search_hint: ['पद के नाम का कोई शब्द लिखें', ''],
  app_str_applied_jobs_hint: ['जिन नौकरियों के लिए आप आवेदन करेंगे, वे यहाँ दिखेंगी', ''],
  app_str_checkout_job: ['यह नौकरी देखिए:', ''],
  app_str_job_shared_at: ['–', ''],
};
