/*
 * English and Hindi texts for the main navigation and for short notices, such as an empty list.
 */
import type { Labels } from '.';

/**
 * English stands first here and Hindi second. Importers need the name dashboard.
 */
export const dashboard: Labels = {
  app_str_bottombar_menu_item_home: ['Home', 'होम'],
  app_str_market_place: ['Market place', 'बाज़ार'],
  app_str_home_tab_search: ['Search', 'खोजें'],
  app_str_groups: ['Groups', 'समूह'],
  app_str_bottombarbanner: ['Banner', 'बैनर'],
  app_str_menu: ['Menu', 'मेनू'],
  app_str_press_back_again: ['Press again back button to exit.', 'बाहर निकलने के लिए फिर से बैक दबाएँ।'],
  app_str_comming_soon: ['Coming soon', 'जल्द आ रहा है'],
  app_str_no_record_found: ['Nothing here yet', 'अभी यहाँ कुछ नहीं है'],
};
