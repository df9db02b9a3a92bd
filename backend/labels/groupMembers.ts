/*
 * Title and hint, in Hindi and Gujarati, for the posts that wait for the reader's approval.
 */
import type { Labels } from '.';

export const labels: Labels = {
  app_str_pending_post: ['लंबित पोस्ट', 'બાકી પોસ્ટ'],
  app_str_pending_posts_hint: ['जो पोस्ट आपकी मंज़ूरी की राह देखती हैं, वे यहाँ दिखेंगी।', 'તમારી મંજૂરીની રાહ જોતી પોસ્ટ અહીં દેખાશે.'],
};
