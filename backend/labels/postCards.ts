import type { Labels } from '.';

export const labels: Labels = {
  app_str_report_post: ['पोस्ट की शिकायत करें', ''],
  app_str_report_reason: ['शिकायत का कारण', ''],
  app_str_enter_report_reason: ['कृपया शिकायत का कारण लिखें', ''],
  app_str_confirm: ['पुष्टि करें', ''],
  app_str_delete_the_post: ['क्या आप सच में यह पोस्ट हटाना चाहते हैं?', ''],
  app_str_continue: ['आगे बढ़ें', ''],
  app_str_translated_by: ['अनुवाद:', ''],
  app_str_no_likes: ['इस पोस्ट को पसंद करने वाले यहाँ दिखेंगे', ''],
  app_str_no_pinned_posts: ['क्लब जो पोस्ट सबके लिए पिन करता है, वे यहाँ दिखेंगी', ''],
};
