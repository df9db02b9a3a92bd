import type { Labels } from '.';

export const labels: Labels = {
  // The profile
  app_str_title_profile: 'प्रोफ़ाइल',
  app_str_profile_id: 'प्रोफ़ाइल ID',
  app_str_home_tab_post: 'पोस्ट',
  app_str_view_picture: 'फ़ोटो देखें',
  app_str_hidden_from_others: 'दूसरों से छिपा हुआ',
  app_str_edit_profile: 'प्रोफ़ाइल बदलें',
  app_str_blood_group: 'रक्त समूह',
  app_str_edu_que_req: 'शैक्षणिक योग्यता',
  app_str_interests: 'रुचियाँ',
  app_str_company_name: 'कंपनी का नाम',
  app_str_ass_org_name: 'जुड़ी हुई संस्थाएँ',
  app_str_profile_visibility_private: 'यह प्रोफ़ाइल निजी है',
  app_str_profile_hint: 'यह सदस्य अपने बारे में जो बताते हैं, वह यहाँ दिखता है',
  app_str_own_posts_hint: 'आप जो पोस्ट करते हैं, वह यहाँ दिखता है',
  app_str_posts_hint: 'यह सदस्य जो पोस्ट करते हैं, वह यहाँ दिखता है',
  app_str_blocked_hint: 'जिन सदस्यों को आप ब्लॉक करते हैं, वे यहाँ दिखते हैं',
  app_str_msg_private_group: 'ओह! समूह निजी रखे गए हैं',

  // Looking for work
  app_str_workplace: 'काम की जगह',
  app_str_work_type: 'काम का प्रकार',
  app_str_experience: 'अनुभव',
  app_str_years: 'वर्ष',
  app_str_skills: 'कौशल',
  app_str_location: 'स्थान',

  // Reporting and blocking
  app_str_report_or_block: 'शिकायत या ब्लॉक करें',
  app_str_report_user: 'सदस्य की शिकायत करें',
  app_str_block: 'सदस्य को ब्लॉक करें',
  app_str_blockapp_str_unblock: 'सदस्य को अनब्लॉक करें',
  app_str_unblock: 'अनब्लॉक करें',
  app_str_block_user_alert: 'क्या आप सच में इस सदस्य को ब्लॉक करना चाहते हैं?',
  // The name stands between the next two.
  app_str_block_user_alert2: 'ब्लॉक करने पर',
  app_str_block_user_alert3: [
    ', he/she will not be able to see any of your content shared in Varnaks Club. Even he/she will not find you in this app.',
    ' को Varnaks Club में आपकी कोई पोस्ट नहीं दिखेगी, और आप भी इस ऐप में नहीं मिलेंगे।',
  ],
  app_str_unblock_user_alert: 'क्या आप सच में अनब्लॉक करना चाहते हैं:',
  app_str_unblock_user_alert2: 'अनब्लॉक करने पर',
  app_str_unblock_user_alert3: [
    ', he/she will be able to again see your content shared in Varnaks Club',
    ' को Varnaks Club में आपकी पोस्ट फिर से दिखेंगी',
  ],

  // Settings
  app_str_settings: 'सेटिंग',
  'app_str_privacy,': 'गोपनीयता',
  'app_str_blocked_accounts,': 'ब्लॉक किए गए खाते',
  app_str_choice_profile_visibility: 'दूसरे सदस्य क्या देखें',
  app_str_choice_profile_picture: 'प्रोफ़ाइल फ़ोटो',
  app_str_choice_email_visibility: 'ई-मेल',
  app_str_choice_phone_number_visibility: 'फ़ोन नंबर',
  app_str_choice_birthdate: 'जन्मदिन',
  app_str_choice_gender: 'लिंग',
  app_str_choice_blood_group: 'रक्त समूह',
  app_str_choice_location: 'पता',
  app_str_choice_designation: 'पद',
  app_str_choice_company_visibility: 'कंपनी का नाम',
  app_str_choice_education_qualification: 'शैक्षणिक योग्यता',
  app_str_choice_associated_org_name: 'जुड़ी हुई संस्थाएँ',
  app_str_choice_associated_groups: 'समूह',
  app_str_choice_interests: 'रुचियाँ',
  app_str_choice_messages_from_members: 'सदस्यों के संदेश',
  app_str_choice_enquiries: 'पूछताछ',
  app_str_choice_birthday_greetings: 'जन्मदिन की शुभकामनाएँ',
  app_str_blocked_users: 'ब्लॉक किए गए सदस्य',

  // Deleting the account
  app_str_delete_my_acc: 'मेरा खाता हटाएँ',
  app_str_deleting_account_from: 'अपना खाता हटाएँ:',
  app_str_delete_account_desc: [
    "Yes, there is a provision to delete your account from the Varnaks Club. So if you want to delete your account Click on this delete button. Keep in mind that When someone deletes his/her account on Varnaks Club, they won't be able to retrieve the content posted or information that has been shared earlier on Application. All message notifications, history, and other details will also be deleted.",
    'आप Varnaks Club से अपना खाता हटा सकते हैं। इसके लिए नीचे का बटन दबाएँ। ध्यान रखें: खाता हटाने के बाद आपकी पोस्ट और साझा की गई जानकारी वापस नहीं मिलेगी। सभी संदेश, सूचनाएँ, इतिहास और दूसरे विवरण भी हटा दिए जाएँगे।',
  ],
  app_str_account_deleted: 'आपका खाता हटा दिया गया है।',
  app_str_account_delete_request: 'खाता हटाने का अनुरोध करें',
  app_str_delete_acc_terms_string: 'खाता हटाकर आप हमारे नियम और शर्तें स्वीकार करते हैं।',
  app_str_accept_terms: 'कृपया नियम और शर्तें स्वीकार करें',

  // Editing the profile
  app_str_title_edit_profile: 'प्रोफ़ाइल बदलें',
  app_str_verify_number: 'नंबर सत्यापित करें',
  app_str_education: 'शिक्षा',
  app_str_interest: 'रुचि',
  app_str_not_selected: 'नहीं चुना गया',
  app_str_willing_to_donate_blood: 'रक्तदान के लिए तैयार!',
  app_str_blood_group_first: 'कृपया अपना रक्त समूह चुनें',
  app_str_notification: 'सूचनाएँ',
  app_str_is_hiring: 'नौकरी दे रहे हैं',
  app_str_job_hiring_msg: 'नौकरी की पोस्ट डालने के लिए इसे चालू करें',
  app_str_register_business_for_hiring: 'नौकरी देने के लिए कृपया अपना व्यवसाय पंजीकृत करें',
  app_str_create_job: 'नौकरी डालें',

  // What somebody who looks for work tells
  app_str_will_we_send_you_relevant_job_recommendations_based_on_your_preferences_selection_as_below_fields:
    'नीचे चुनी गई पसंद के अनुसार हम आपको उपयुक्त नौकरियाँ सुझाएँगे।',
  app_str_add_job_skills: 'कौशल जोड़ें',
  'app_str_add_skill_keywords_to_make_your_job_more_visible_to_the_right_candidate_select_up_to_10)':
    'कौशल के मुख्य शब्द जोड़ें, ताकि सही लोग आपको खोज सकें (10 तक चुनें)',
  app_str_location_preferences: 'पसंदीदा स्थान',
  app_str_select_location: 'स्थान जोड़ें',
  app_str_education_qualification_you_require: 'शैक्षणिक योग्यता',
  app_str_add_job_education: 'शिक्षा जोड़ें',
  app_str_write_minimum_experience_in_years: 'कम से कम अनुभव, वर्षों में',
  app_str_workplace_type_preference: 'काम की पसंदीदा जगह',
  app_str_employment_type_preference: 'काम का पसंदीदा प्रकार',
  app_str_make_a_selection: 'चुनें',
  app_str_update_job_details: 'नौकरी का विवरण अपडेट करें',
  app_str_location_required: 'कृपया कम से कम एक स्थान चुनें',
  app_str_add_education: 'कृपया कम से कम एक शैक्षणिक योग्यता चुनें',
  app_str_workplace_required: 'काम की जगह चुनना ज़रूरी है',
  app_str_employee_type_required: 'काम का प्रकार चुनना ज़रूरी है',
  app_str_looking_for_job_save_success: 'नौकरी का विवरण अपडेट हो गया',

  // The side menu
  app_str_bottombar_menu_item_profile: 'प्रोफ़ाइल',
  app_str_news: 'समाचार',
  app_str_rewards: 'इनाम',
  app_str_magazines: 'पत्रिकाएँ',
  app_str_bottombar_menu_item_inbox: 'इनबॉक्स',
  app_str_become_agent: 'प्रतिनिधि बनें',
  app_str_share_this_app: 'यह ऐप साझा करें',
  app_str_bottombar_menu_item_donate: 'प्रीमियम सदस्यता',
  app_str_business_under_review_msg: 'आपके व्यवसाय की समीक्षा हो रही है।',

  // Writing to the club
  app_str_contact_us: 'संपर्क करें',
  app_str_contact_us_instruction: 'क्लब को लिखें। हर संदेश पढ़ा जाता है।',
  app_str_email_address_hint: 'ईमेल पता',
  app_str_invalid_email_address: 'ईमेल पता सही नहीं है',
  app_str_empty_description: 'विवरण खाली नहीं हो सकता',
  app_str_contact_us_done: 'संपर्क करने के लिए धन्यवाद! हम जल्द ही आपसे बात करेंगे।',
};
