/*
 * Hindi and Gujarati messages for a group form with a blank, missing or wrong entry; two of them
 * also bring an English text, which replaces the app's own.
 */
import type { Labels } from '.';

/**
 * labelsIn fills in {address} and nothing else, so {network} reaches the app as written and has to
 * keep that spelling in both texts.
 */
export const labels: Labels = {
  app_str_group_name_blank: ['समूह का नाम ख़ाली नहीं हो सकता', 'ગ્રૂપનું નામ ખાલી ન હોઈ શકે'],
  app_str_group_description_blank: ['समूह का विवरण ख़ाली नहीं हो सकता', 'ગ્રૂપનું વર્ણન ખાલી ન હોઈ શકે'],
  app_str_group_category_required: ['समूह की श्रेणी चुनना ज़रूरी है!', 'ગ્રૂપની શ્રેણી પસંદ કરવી જરૂરી છે!'],
  app_str_accept_group_terms: [
    'समूह बनाने से पहले कृपया नियम और शर्तें स्वीकार करें',
    'ગ્રૂપ બનાવતાં પહેલાં કૃપા કરીને નિયમો અને શરતો સ્વીકારો',
    'Please accept terms & conditions before creating the group',
  ],
  app_str_invalid_url: ['कृपया सही लिंक लिखें', 'કૃપા કરીને સાચી લિંક લખો', 'Please enter valid url'],
  app_str_invalid_social_url: ['कृपया {network} का सही लिंक लिखें', 'કૃપા કરીને {network}ની સાચી લિંક લખો'],
};
