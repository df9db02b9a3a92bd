/*
 * Words for finding, sharing and applying for jobs, with hints that say what will fill each list
 * or what to type in the search.
 */
import type { Labels } from '.';

/**
 * The dash of app_str_job_shared_at is a real text: an empty one would be dropped by labelsIn, and
 * the app's English would show instead.
 */
export const labels: Labels = {
  app_str_year: ['वर्ष', 'વર્ષ'],
  app_str_jobs_hint: ['सदस्य जो नौकरियाँ पोस्ट करेंगे, वे यहाँ दिखेंगी', 'સભ્યોએ મૂકેલી નોકરીઓ અહીં દેખાશે'],
  app_str_job_search_hint: ['पद के नाम का कोई शब्द लिखें', 'હોદ્દાના નામનો કોઈ શબ્દ લખો'],
  app_str_applied_jobs_hint: ['जिन नौकरियों के लिए आप आवेदन करेंगे, वे यहाँ दिखेंगी', 'તમે જે નોકરીઓ માટે અરજી કરશો, તે અહીં દેખાશે'],
  app_str_checkout_job: ['यह नौकरी देखिए:', 'આ નોકરી જુઓ:'],
  app_str_job_shared_at: ['–', '–'],
};
