/*
 * Words for the list of the club's magazines, for waiting while something loads, and for the
 * greeting that goes with a shared magazine.
 */
import type { Labels } from '.';

export const labels: Labels = {
  app_str_magazine: ['पत्रिका', 'સામયિક'],
  app_str_magazines_hint: ['क्लब की पत्रिकाएँ यहाँ दिखेंगी', 'ક્લબનાં સામયિકો અહીં દેખાશે'],
  app_str_please_wait: ['कृपया प्रतीक्षा करें', 'કૃપા કરીને રાહ જુઓ'],
  app_str_magazine_share_content: ['नमस्ते, यह पत्रिका देखिए', 'નમસ્તે, આ સામયિક જુઓ'],
};
