import type { Labels } from '.';

export const labels: Labels = {
  app_str_report_post: ['Report Post', 'पोस्ट की शिकायत करें'],
  app_str_report_reason: ['Report Reason', 'शिकायत का कारण'],
  app_str_enter_report_reason: ['Please enter report reason', 'कृपया शिकायत का कारण लिखें'],
  app_str_confirm: ['Confirm', 'पुष्टि करें'],
  app_str_delete_the_post: ['Are you sure you want to delete the post?', 'क्या आप सच में यह पोस्ट हटाना चाहते हैं?'],
  app_str_continue: ['Continue', 'आगे बढ़ें'],
  app_str_translated_by: ['Translated by', 'अनुवाद:'],
  app_str_no_likes: ['Whoever likes this post appears here', 'इस पोस्ट को पसंद करने वाले यहाँ दिखेंगे'],
  app_str_no_pinned_posts: [
    'Posts that the club pins for everybody appear here',
    'क्लब जो पोस्ट सबके लिए पिन करता है, वे यहाँ दिखेंगी',
  ],
};
