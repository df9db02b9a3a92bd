/*
 * Hindi and Gujarati words for the list of a job's applicants, and for replacing or removing a
 * picture.
 */
import type { Labels } from '.';

export const labels: Labels = {
  app_str_applicants_hint: ['इस नौकरी के लिए आवेदन करने वाले सदस्य यहाँ दिखेंगे', 'આ નોકરી માટે અરજી કરનારા સભ્યો અહીં દેખાશે'],
  app_str_replace_image: ['दूसरी तस्वीर चुनें', 'બીજો ફોટો પસંદ કરો'],
  app_str_remove_image: ['तस्वीर हटाएँ', 'ફોટો દૂર કરો'],
};
