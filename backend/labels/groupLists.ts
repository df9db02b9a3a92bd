import type { Labels } from '.';

export const labels: Labels = {
  app_str_search_groups: ['समूह खोजें', ''],
  app_str_search_groups_hint: ['क्लब के सभी समूह मिलते हैं।', ''],
  app_str_group_search_hint: ['खोज समूहों के नामों में होती है।', ''],
  app_str_all_groups_hint: ['क्लब के सभी समूह यहाँ दिखेंगे।', ''],
  app_str_managed_groups_hint: ['जो समूह आप बनाते हैं या चलाने में मदद करते हैं, वे यहाँ दिखेंगे।', ''],
  app_str_joined_groups_hint: ['जिन समूहों से आप जुड़ते हैं, वे यहाँ दिखेंगे।', ''],
};
