import type { Labels } from '.';

export const labels: Labels = {
  app_str_search_groups: ['Search groups', 'समूह खोजें'],
  app_str_search_groups_hint: ['Finds all groups of the club.', 'क्लब के सभी समूह मिलते हैं।'],
  app_str_group_search_hint: ['The search looks through the names of groups.', 'खोज समूहों के नामों में होती है।'],
  app_str_all_groups_hint: ['All groups of the club appear here.', 'क्लब के सभी समूह यहाँ दिखेंगे।'],
  app_str_managed_groups_hint: [
    'Groups that you create or help to run appear here.',
    'जो समूह आप बनाते हैं या चलाने में मदद करते हैं, वे यहाँ दिखेंगे।',
  ],
  app_str_joined_groups_hint: ['Groups that you join appear here.', 'जिन समूहों से आप जुड़ते हैं, वे यहाँ दिखेंगे।'],
};
