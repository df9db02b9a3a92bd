/*
 * Words for searching groups and for the lists of all, managed and joined groups, whose hints say
 * what will appear there.
 */
import type { Labels } from '.';

/**
 * Without a third text in any entry, labelsIn('en') gets nothing from here and the app's own
 * English stays.
 */
export const labels: Labels = {
  app_str_search_groups: ['समूह खोजें', 'ગ્રૂપ શોધો'],
  app_str_search_groups_hint: ['क्लब के सभी समूह मिलते हैं।', 'ક્લબનાં બધાં ગ્રૂપ મળે છે.'],
  app_str_group_search_hint: ['खोज समूहों के नामों में होती है।', 'શોધ ગ્રૂપનાં નામોમાં થાય છે.'],
  app_str_all_groups_hint: ['क्लब के सभी समूह यहाँ दिखेंगे।', 'ક્લબનાં બધાં ગ્રૂપ અહીં દેખાશે.'],
  app_str_managed_groups_hint: ['जो समूह आप बनाते हैं, वे यहाँ दिखेंगे।', 'તમે બનાવેલાં ગ્રૂપ અહીં દેખાશે.'],
  app_str_joined_groups_hint: ['जिन समूहों से आप जुड़ते हैं, वे यहाँ दिखेंगे।', 'તમે જે ગ્રૂપમાં જોડાશો, તે અહીં દેખાશે.'],
};
