import type { Labels } from '.';

export const labels: Labels = {
  app_str_done: ['Done', 'हो गया'],
  // Questions and answers
  app_str_update_profile_picture: [
    'Please update your profile picture to show photo in quote',
    'कोट में फ़ोटो दिखाने के लिए अपनी प्रोफ़ाइल फ़ोटो अपडेट करें',
  ],
  app_str_suggestion: ['Suggestion', 'सुझाव'],
  app_str_enter_suggetion: ['Write your suggestion', 'अपना सुझाव लिखें'],
  app_str_description: ['Description', 'विवरण'],
  app_str_enter_description: ['Enter description', 'विवरण लिखें'],
  app_str_remove: ['Remove', 'हटाएँ'],
  app_str_remove_member_desc: ['Why do you want to remove this member?', 'आप इस सदस्य को क्यों हटाना चाहते हैं?'],
  app_str_enter_remove_member_reason: ['Reason', 'कारण'],
  app_str_remove_member: ['Remove member', 'सदस्य को हटाएँ'],
  app_str_reason: ['Cancel Reason', 'रद्द करने का कारण'],
  app_str_request_turned_away: ['{name} will not join the group.', '{name} समूह में शामिल नहीं होंगे।'],
  app_str_enter_reason: ['Please enter valid reason to cancel request', 'कृपया अनुरोध रद्द करने का सही कारण लिखें'],

  // Reviews
  app_str_write_your_review: ['Write your review', 'अपनी समीक्षा लिखें'],
  app_str_rating: ['Rating', 'रेटिंग'],
  app_str_add_review: ['Add a review', 'समीक्षा लिखें'],

  // Verification
  app_str_req_for_verification: ['Request for verification', 'सत्यापन का अनुरोध'],
  app_str_not_verified_message: [
    'Your profile is not verified. Please request verification to access all features of application.',
    'आपकी प्रोफ़ाइल सत्यापित नहीं है। ऐप की सभी सुविधाओं के लिए सत्यापन का अनुरोध करें।',
  ],
  app_str_verify: ['Verify', 'सत्यापित करें'],
  app_str_later: ['Later', 'बाद में'],
  app_str_upadate_your_profile: ['Update your profile', 'अपनी प्रोफ़ाइल अपडेट करें'],
  app_str_update_now: ['Update Now', 'अभी अपडेट करें'],
  app_str_profile_create_post_request: [
    'Only verified users can create post. Please request your profile verification.',
    'केवल सत्यापित सदस्य पोस्ट लिख सकते हैं। कृपया अपनी प्रोफ़ाइल के सत्यापन का अनुरोध करें।',
  ],
  app_str_profile_create_group_request: [
    'Only verified users can join this group. Please request your profile verification.',
    'केवल सत्यापित सदस्य इस समूह से जुड़ सकते हैं। कृपया अपनी प्रोफ़ाइल के सत्यापन का अनुरोध करें।',
  ],
  app_str_profile_create_post_in_progress: [
    'Only verified users can create post. Your profile verification is in progress.',
    'केवल सत्यापित सदस्य पोस्ट लिख सकते हैं। आपकी प्रोफ़ाइल का सत्यापन चल रहा है।',
  ],
  app_str_profile_create_group_in_progress: [
    'Only verified users can join this group. Your Profile verification is in progress.',
    'केवल सत्यापित सदस्य इस समूह से जुड़ सकते हैं। आपकी प्रोफ़ाइल का सत्यापन चल रहा है।',
  ],
  app_str_verify_phone_first: [
    'You can not request for profile verification. Please verify your phone number from user profile.',
    'अभी सत्यापन का अनुरोध नहीं हो सकता। कृपया पहले प्रोफ़ाइल में अपना फ़ोन नंबर सत्यापित करें।',
  ],

  // Payment
  app_str_please_select_payment_type: ['Please select payment type', 'कृपया भुगतान का तरीका चुनें'],
  app_str_pay_using_upi: ['Pay using UPI', 'UPI से भुगतान करें'],
  app_str_pay_using_other: ['Pay using other', 'दूसरे तरीके से भुगतान करें'],

  // Businesses
  app_str_successful_business_register_popup_msg: [
    'Your business has been registered. The club will check it soon. Questions? Write to support@example.com',
    'आपका व्यवसाय पंजीकृत हो गया है। क्लब जल्द ही इसकी जाँच करेगा। प्रश्न हों तो लिखें: support@example.com',
  ],
  app_str_share_app: ['Share', 'शेयर करें'],
  app_str_a_friend: ['a friend', 'एक मित्र'],
  app_str_register_business_share: [
    'has registered a business in Varnaks Club. Join now to grow your own business, and get your business QR code from home.',
    'ने Varnaks Club में अपना व्यवसाय पंजीकृत किया है। आप भी अभी जुड़ें, अपना व्यवसाय बढ़ाएँ और घर बैठे अपना व्यवसाय QR कोड पाएँ।',
  ],
  app_str_claim_this_business: ['Claim this business', 'इस व्यवसाय पर दावा करें'],
  app_str_choose_file: ['Choose File', 'फ़ाइल चुनें'],
  app_str_browse: ['Browse', 'ब्राउज़ करें'],
  app_str_claim_business_desc: [
    'Upload a document that shows that this business is yours.',
    'ऐसा दस्तावेज़ अपलोड करें जिससे पता चले कि यह व्यवसाय आपका है।',
  ],
  app_str_claim_business_file_size: [
    'PDF, CSV or Word document of at most 2 MB',
    'PDF, CSV या Word दस्तावेज़, अधिकतम 2 MB',
  ],
  app_str_file_type_info: ['Please choose a PDF, CSV or Word document', 'कृपया PDF, CSV या Word दस्तावेज़ चुनें'],
  app_str_filesize_info: ['The file must not be larger than 2 MB', 'फ़ाइल 2 MB से बड़ी नहीं होनी चाहिए'],

  // Representatives
  app_str_become_agent_popup_title: ['Become a representative of the club', 'क्लब के प्रतिनिधि बनें'],
  app_str_write_something: ['Write something', 'कुछ लिखें'],
  app_str_representative_sent: [
    'Representative request has been sent successfully',
    'प्रतिनिधि बनने का अनुरोध भेज दिया गया है',
  ],

  // Rewards
  app_str_sharing_options: ['Sharing Options', 'शेयर करने के विकल्प'],
  app_str_share_in_group: ['Share in group', 'समूह में शेयर करें'],
  app_str_share_in_public_posts: ['Share in public posts', 'सार्वजनिक पोस्ट में शेयर करें'],

  // Lists, surveys and uploads
  app_str_no_data_found: ['No data found', 'कोई जानकारी नहीं मिली'],
  app_str_breaking_news: ['Breaking news', 'ताज़ा ख़बर'],
  app_str_select_categories: ['Select Categories', 'श्रेणियाँ चुनें'],
  app_str_uploading_documents: ['Uploading Documents', 'दस्तावेज़ अपलोड हो रहे हैं'],
  app_str_right_for_me: ['Which format is right for me', 'मेरे लिए कौन सा प्रारूप सही है'],
  app_str_survey_classic: ['Classic', 'क्लासिक'],
  app_str_survey_classic_info: [
    'Best for longer surveys with multiple pages. People can see how much they have to answer at a glance. Work with all question types.',
    'कई पन्नों वाले लंबे सर्वे के लिए। लोग एक नज़र में देख सकते हैं कि कितने उत्तर देने हैं। हर तरह के प्रश्न चलते हैं।',
  ],
  app_str_survey_one_question: ['One question at a time', 'एक बार में एक प्रश्न'],
  app_str_survey_one_question_info: [
    'Best for shorter, one-page surveys. People can focus their attention in one question at a time before moving on to the next one. Works with all question types.',
    'एक पन्ने के छोटे सर्वे के लिए। लोग एक प्रश्न पर ध्यान देकर अगले पर जाते हैं। हर तरह के प्रश्न चलते हैं।',
  ],
};
