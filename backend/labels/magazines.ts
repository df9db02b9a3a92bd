import type { Labels } from '.';

export const labels: Labels = {
  app_str_magazine: ['पत्रिका', ''],
  app_str_magazines_hint: ['क्लब की पत्रिकाएँ यहाँ दिखेंगी', ''],
  app_str_please_wait: ['कृपया प्रतीक्षा करें', ''],
  app_str_magazine_share_content: ['नमस्ते, यह पत्रिका देखिए', ''],
};
