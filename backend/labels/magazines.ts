import type { Labels } from '.';

export const labels: Labels = {
  app_str_magazine: ['Magazine', 'पत्रिका'],
  app_str_magazines_hint: ['Magazines of the club appear here', 'क्लब की पत्रिकाएँ यहाँ दिखेंगी'],
  app_str_please_wait: ['Please wait', 'कृपया प्रतीक्षा करें'],
  app_str_magazine_share_content: ['Hi, checkout this magazine', 'नमस्ते, यह पत्रिका देखिए'],
};
