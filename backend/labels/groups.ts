/*
 * Names and explains what a member meets when listing, joining, creating and changing groups.
 * index.ts loads this module eagerly through its glob, which asks for the export called labels, so
 * that name must stay, while a new key needs no registration. The import is of a type and vanishes
 * when compiled; importing a value from index.ts instead would make the two modules load each
 * other. The texts describe limits and rules but enforce none, so when a rule changes, its wording
 * has to be changed here as well.
 */
import type { Labels } from '.';

/**
 * Some numbers and names are plain words inside a text. The 20 in
 * app_str_limit_exceed_cover_images stands in both of its texts, which have to change together,
 * and app_str_join_request_info quotes the "Join" button, so renaming the button doesn't reach it.
 * app_str_privacy_info explains a one-way step: public to private, not back. Edits here also feed
 * LABELS_VERSION, which runs over the JSON of all texts: from 7, the opening brace gives 7 * 31 +
 * 123 = 340, and the quote after it 340 * 31 + 34 = 10574.
 */
export const labels: Labels = {
  // Lists
  app_str_your_groups: ['Your Groups', 'आपके समूह'],
  app_str_sort_by: ['Sort by', 'क्रम'],
  app_str_group_you_manage: ['Groups you manage', 'आपके चलाए समूह'],
  app_str_group_you_joined: ["Groups you've joined", 'जिन समूहों से आप जुड़े हैं'],
  app_str_manage_this_groups: ['Manage this groups', 'ये समूह चलाते हैं'],
  app_str_joined_this_group: ['Joined to this groups', 'इन समूहों से जुड़े हैं'],
  app_str_no_group_found: ['No group found', 'कोई समूह नहीं मिला'],
  app_str_new_group: ['New Group', 'नया समूह'],
  app_str_member: ['Member', 'सदस्य'],
  app_str_members: ['Members', 'सदस्य'],
  app_str_visit_group: ['Visit', 'देखें'],

  // Joining
  app_str_join_group: ['Join Group', 'समूह से जुड़ें'],
  app_str_joined_requested: ['Cancel Request', 'अनुरोध वापस लें'],
  app_str_security_code: ['Security Code', 'सुरक्षा कोड'],
  app_str_enter_code: ['Please enter code', 'कृपया कोड लिखें'],
  app_str_request_document_desc: [
    'Please upload your ID proof for verification.',
    'सत्यापन के लिए कृपया अपना पहचान-पत्र अपलोड करें।',
  ],
  app_str_click_to_upload_image: ['Click here to upload', 'अपलोड करने के लिए यहाँ दबाएँ'],

  // Creating one
  app_str_create_group: ['Create Group', 'समूह बनाएँ'],
  app_str_group_name: ['Group Name', 'समूह का नाम'],
  app_str_enter_group_name: ['Enter group name', 'समूह का नाम लिखें'],
  app_str_group_category: ['Group Category', 'समूह की श्रेणी'],
  app_str_select_category: ['--Select Category--', '--श्रेणी चुनें--'],
  app_str_select_write_description: ['Write Description', 'विवरण लिखें'],
  app_str_id_card: ['ID card', 'पहचान-पत्र'],
  app_str_id_card_enable_info: [
    'Members of this group will get an unique Id card with group information.',
    'इस समूह के हर सदस्य को समूह की जानकारी वाला अपना पहचान-पत्र मिलेगा।',
  ],
  app_str_marketplace_next: ['Next', 'आगे'],
  app_str_upload_cover_photo: ['Upload Cover Photo', 'कवर तस्वीर अपलोड करें'],
  app_str_click_here_to_upload_cover: ['Click here to upload - cover', 'कवर अपलोड करने के लिए यहाँ दबाएँ'],
  app_str_limit_exceed_cover_images: ['you can upload maximum 20 images.', 'आप अधिकतम 20 तस्वीरें अपलोड कर सकते हैं।'],
  app_str_upload_group_site_logo: ['Upload Group (Site) logo', 'समूह का लोगो अपलोड करें'],
  app_str_upload_logo: ['Click here to upload - logo', 'लोगो अपलोड करने के लिए यहाँ दबाएँ'],
  app_str_group_logo_empty: ['Group Logo cannot be blank', 'समूह का लोगो ज़रूरी है'],
  app_str_i_agree_to: ['I agree to the', 'मैं सहमत हूँ:'],
  app_str_send_group_under_review: ['Group is under review...', 'समूह की समीक्षा हो रही है...'],
  app_str_group_review: [
    'You can see details once this group is approved.',
    'समूह स्वीकृत होने के बाद आप उसका विवरण देख सकेंगे।',
  ],
  app_str_group_limit: ['You have exceeded the maximum limit for group create', 'आप इससे ज़्यादा समूह नहीं बना सकते'],

  // Who may join and post
  app_str_privacy: ['Privacy', 'गोपनीयता'],
  app_str_public1: ['Public', 'सार्वजनिक'],
  app_str_private1: ['Private', 'निजी'],
  app_str_privacy_info: [
    'If public, can change to private. But if Private, We can not change it to public.',
    'सार्वजनिक समूह को निजी बनाया जा सकता है, पर निजी समूह को सार्वजनिक नहीं।',
  ],
  app_str_join_request: ['Join Request', 'जुड़ने का अनुरोध'],
  app_str_join_request_info: [
    'Users will see the "Join" button at the group detail page if you enable this. Otherwise only invited users by admin will be able to join this group.',
    'इसे चालू करने पर समूह के पेज पर "जुड़ें" बटन दिखेगा। नहीं तो केवल एडमिन के बुलाए लोग ही जुड़ सकेंगे।',
  ],
  app_str_group_post_moderate: ['Group post Moderate', 'पोस्ट की जाँच'],
  app_str_group_moderate_info: [
    'If anyone posts in your group, then it will need to be reviewed by the group admin.',
    'समूह में कोई भी पोस्ट पहले ग्रुप एडमिन देखेंगे।',
  ],
  app_str_group_document_request: ['Group document', 'समूह का दस्तावेज़'],
  app_str_group_document_info: [
    'New members upload a document when they join.',
    'नए सदस्य जुड़ते समय एक दस्तावेज़ अपलोड करते हैं।',
  ],
  app_str_check_security_code_from: [
    'You can check security code from about page.',
    'सुरक्षा कोड आप परिचय पेज पर देख सकते हैं।',
  ],
  app_str_security_code_alert: [
    'If you enable this, users will only need to enter this code when joining the group.',
    'इसे चालू करने पर समूह से जुड़ते समय यह कोड लिखना होगा।',
  ],
  app_str_add_extra_fields: ['Add Extra Fields', 'एक और सवाल जोड़ें'],
  app_str_extra_field_info: [
    "If you want to get extra details from the new group joiners, you can enable this option. You can set that extra field's label whatever you want to. You can add labels Eg. 'Roll Number', 'Employee Id', 'Identification Number', Etc.",
    "नए सदस्यों से कुछ और पूछना हो तो यहाँ उसका नाम लिखें, जैसे 'रोल नंबर', 'कर्मचारी आईडी' या 'पहचान संख्या'।",
  ],
  app_str_enter_extra_field_name: ['Enter label name for extra field', 'सवाल का नाम लिखें'],

  // Changing one
  app_str_group_settings: ['Group Settings', 'समूह की सेटिंग'],
  app_str_edit_group: ['Edit Group', 'समूह बदलें'],
  app_str_general_settings: ['General Settings', 'सामान्य सेटिंग'],
  app_str_group_site_name: ['Group (Site) Name', 'समूह का नाम'],
  app_str_website: ['Website', 'वेबसाइट'],
  app_str_enter_your_website: ['Enter your website', 'अपनी वेबसाइट लिखें'],
  app_str_contact_details: ['Contact Details', 'संपर्क'],
  app_str_contact_person: ['Contact Person', 'संपर्क व्यक्ति'],
  app_str_enter_contact_person: ['Enter Contact Person', 'संपर्क व्यक्ति का नाम लिखें'],
  app_str_contact_number: ['Contact Number', 'संपर्क नंबर'],
  app_str_enter_contact_number: ['Enter Contact Number', 'संपर्क नंबर लिखें'],
};
