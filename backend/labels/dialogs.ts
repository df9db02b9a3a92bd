/*
 * Texts for dialogs in which a member confirms, explains, pays, uploads or asks for something.
 * Hindi stands first in each entry, and English, where there is one, third; the position tells the
 * languages apart, so a text must not move up. Some entries are whole messages, while others are
 * titles, buttons or input hints that make up one dialog together, such as the reason for removing
 * a member. Limits and page names quoted in these sentences are plain text, so they don't follow a
 * change made elsewhere.
 */
import type { Labels } from '.';

/**
 * The text for sharing a registered business is the rest of a sentence: it starts with "ने" in
 * Hindi and "has registered" in English, so a name has to come before it, as in "एक मित्र ने".
 * {name} in the text on a declined request is a placeholder instead. Four texts on unverified
 * members cover two cases each for posts and groups: verification not yet requested, or already in
 * progress. The 2 MB limit and the accepted file types each appear in two entries, which have to
 * change together. The message about verifying the phone quotes the title of the profile's editing
 * page.
 */
export const labels: Labels = {
  app_str_done: ['हो गया', ''],
  // Questions and answers
  app_str_update_profile_picture: ['सुविचार में फ़ोटो दिखाने के लिए अपनी प्रोफ़ाइल फ़ोटो अपडेट करें', ''],
  app_str_suggestion: ['सुझाव', ''],
  app_str_enter_suggetion: ['अपना सुझाव लिखें', ''],
  app_str_description: ['विवरण', ''],
  app_str_enter_description: ['विवरण लिखें', '', 'Enter description'],
  app_str_remove: ['हटाएँ', ''],
  app_str_remove_member_desc: ['आप इस सदस्य को क्यों हटाना चाहते हैं?', ''],
  app_str_enter_remove_member_reason: ['कारण', ''],
  app_str_remove_member: ['सदस्य को हटाएँ', ''],
  app_str_reason: ['रद्द करने का कारण', '', 'Cancel Reason'],
  app_str_request_turned_away: ['{name} समूह में शामिल नहीं होंगे।', ''],
  app_str_enter_reason: ['कृपया अनुरोध रद्द करने का सही कारण लिखें', ''],

  // Reviews
  app_str_write_your_review: ['अपनी समीक्षा लिखें', ''],
  app_str_rating: ['रेटिंग', ''],
  app_str_add_review: ['समीक्षा लिखें', ''],

  // Verification
  app_str_req_for_verification: ['सत्यापन का अनुरोध', ''],
  app_str_not_verified_message: ['आपकी प्रोफ़ाइल सत्यापित नहीं है। ऐप की सभी सुविधाओं के लिए सत्यापन का अनुरोध करें।', ''],
  app_str_verify: ['सत्यापित करें', ''],
  app_str_later: ['बाद में', ''],
  app_str_upadate_your_profile: ['अपनी प्रोफ़ाइल अपडेट करें', ''],
  app_str_update_now: ['अभी अपडेट करें', ''],
  app_str_profile_create_post_request: ['केवल सत्यापित सदस्य पोस्ट लिख सकते हैं। कृपया अपनी प्रोफ़ाइल के सत्यापन का अनुरोध करें।', ''],
  app_str_profile_create_group_request: [
    'केवल सत्यापित सदस्य इस समूह से जुड़ सकते हैं। कृपया अपनी प्रोफ़ाइल के सत्यापन का अनुरोध करें।',
    '',
  ],
  app_str_profile_create_post_in_progress: ['केवल सत्यापित सदस्य पोस्ट लिख सकते हैं। आपकी प्रोफ़ाइल का सत्यापन चल रहा है।', ''],
  app_str_profile_create_group_in_progress: [
    'केवल सत्यापित सदस्य इस समूह से जुड़ सकते हैं। आपकी प्रोफ़ाइल का सत्यापन चल रहा है।',
    '',
  ],
  app_str_verify_phone_first: [
    'अभी सत्यापन का अनुरोध नहीं हो सकता। कृपया पहले प्रोफ़ाइल के “प्रोफ़ाइल बदलें” पन्ने पर अपना फ़ोन नंबर सत्यापित करें।',
    '',
  ],

  // Payment
  app_str_please_select_payment_type: ['कृपया भुगतान का तरीका चुनें', ''],
  app_str_pay_using_upi: ['UPI से भुगतान करें', ''],
  app_str_pay_using_other: ['दूसरे तरीके से भुगतान करें', ''],

  // Businesses
  app_str_first_try_registered: [
    'आपकी पहली कोशिश पहुँच चुकी है। उसके बाद के बदलाव उसमें नहीं हैं: उन्हें व्यवसाय के पेज पर बदल सकते हैं।',
    '',
  ],
  app_str_successful_business_register_popup_msg: [
    'आपका व्यवसाय पंजीकृत हो गया है। क्लब जल्द ही इसकी जाँच करेगा। प्रश्न हों तो लिखें: support@example.com',
    '',
    'Your business has been registered. The club will check it soon. Questions? Write to support@example.com',
  ],
  app_str_share_app: ['शेयर करें', ''],
  app_str_a_friend: ['एक मित्र', ''],
  app_str_register_business_share: [
    'ने Varnaks Club में अपना व्यवसाय पंजीकृत किया है। आप भी अभी जुड़ें, अपना व्यवसाय बढ़ाएँ और घर बैठे अपना व्यवसाय QR कोड पाएँ।',
    '',
    'has registered a business in Varnaks Club. Join now to grow your own business, and get your business QR code from home.',
  ],
  app_str_claim_this_business: ['इस व्यवसाय पर दावा करें', ''],
  app_str_choose_file: ['फ़ाइल चुनें', ''],
  app_str_browse: ['ब्राउज़ करें', ''],
  app_str_claim_business_desc: ['ऐसा दस्तावेज़ अपलोड करें जिससे पता चले कि यह व्यवसाय आपका है।', ''],
  app_str_claim_business_file_size: ['PDF, CSV या Word दस्तावेज़, अधिकतम 2 MB', ''],
  app_str_file_type_info: ['कृपया PDF, CSV या Word दस्तावेज़ चुनें', ''],
  app_str_filesize_info: ['फ़ाइल 2 MB से बड़ी नहीं होनी चाहिए', ''],

  // Representatives
  app_str_become_agent_popup_title: ['क्लब के प्रतिनिधि बनें', '', 'Become a representative of the club'],
  app_str_write_something: ['कुछ लिखें', ''],
  app_str_representative_sent: ['प्रतिनिधि बनने का अनुरोध भेज दिया गया है', ''],

  // Rewards
  app_str_sharing_options: ['शेयर करने के विकल्प', ''],
  app_str_share_in_group: ['समूह में शेयर करें', ''],
  app_str_share_in_public_posts: ['सार्वजनिक पोस्ट में शेयर करें', ''],

  // Lists, surveys and uploads
  app_str_no_data_found: ['कोई जानकारी नहीं मिली', ''],
  app_str_breaking_news: ['ताज़ा ख़बर', ''],
  app_str_select_categories: ['श्रेणियाँ चुनें', ''],
  app_str_uploading_documents: ['दस्तावेज़ अपलोड हो रहे हैं', ''],
  app_str_right_for_me: ['मेरे लिए कौन सा प्रारूप सही है', ''],
  app_str_survey_classic: ['क्लासिक', ''],
  app_str_survey_classic_info: [
    'कई पन्नों वाले लंबे सर्वे के लिए। लोग एक नज़र में देख सकते हैं कि कितने उत्तर देने हैं। हर तरह के प्रश्न चलते हैं।',
    '',
  ],
  app_str_survey_one_question: ['एक बार में एक प्रश्न', ''],
  app_str_survey_one_question_info: [
    'एक पन्ने के छोटे सर्वे के लिए। लोग एक प्रश्न पर ध्यान देकर अगले पर जाते हैं। हर तरह के प्रश्न चलते हैं।',
    '',
  ],
};
