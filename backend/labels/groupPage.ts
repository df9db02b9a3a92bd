/*
 * Supplies the words of a group's page, from its menu and details to its members, join requests
 * and posts. The object is plain data: index.ts merges it with the other areas into one record,
 * from which labelsIn picks a text by its place in the tuple. That record is flat, so if two areas
 * used the same key, just the one merged last would remain; a new key has to be unique in the
 * whole folder. Some texts are incomplete by themselves and need a name or a date from the app.
 */
import type { Labels } from '.';

/**
 * {name} and {date} pass through labelsIn untouched, because it replaces {address} alone, so they
 * must keep their spelling. Being named, they can stand in whatever order the language needs:
 * app_str_created_by has the date first and the name before द्वारा. app_str_group_share_title
 * opens with का, which needs a name in front of it, so it can't stand alone. app_str_exit_group
 * and app_str_leave_group read the same but are two keys: rewording one leaves the other as it
 * was. In app_str_removing_member the English text has to stay third, since PLACES gives en the
 * index 2.
 */
export const labels: Labels = {
  app_str_group_parts_missing: ['इस पेज के कुछ हिस्से लोड नहीं हुए।', ''],
  // The page
  app_str_manager: ['प्रबंधक', ''],
  app_str_group_document: ['दस्तावेज़', ''],
  app_str_joining_template: ['जुड़ने का टेम्पलेट', ''],
  app_str_public_group: ['सार्वजनिक समूह', ''],
  app_str_private_group: ['निजी समूह', ''],
  app_str_you_are_member_since: ['आपकी सदस्यता की शुरुआत:', ''],
  app_str_join_this_group_message: ['पोस्ट देखने या लिखने के लिए इस समूह से जुड़ें।', ''],
  app_str_group_waits: ['क्लब को अभी इस समूह को मंज़ूरी देनी है। उससे पहले कोई नहीं जुड़ सकता।', ''],
  app_str_group_invites: ['इस समूह से कोई अपने आप नहीं जुड़ सकता: सदस्यों को आमंत्रित किया जाता है।', ''],
  app_str_group_join_requests: ['समूह से जुड़ने के अनुरोध', ''],
  app_str_approve_or_ignore: ['अनुरोध स्वीकार करें या छोड़ दें', ''],
  app_str_invite: ['रिश्तेदारों को बुलाएँ', ''],
  app_str_businesses: ['व्यवसाय', ''],
  app_str_blood_donors: ['रक्तदाता', ''],
  app_str_view_more: ['और देखें', ''],
  app_str_featured: ['ख़ास', ''],
  app_str_survey: ['सर्वे', ''],
  app_str_events: ['कार्यक्रम', ''],
  app_str_jobs: ['नौकरियाँ', ''],
  app_str_group_id_card: ['मेरा पहचान-पत्र', ''],
  app_str_pending_posts: ['लंबित पोस्ट', ''],

  // Collecting money
  app_str_add_edit_pay_collection: ['भुगतान संग्रह का विवरण जोड़ें या बदलें', ''],
  app_str_pay_collection_in_review_desc: [
    'आपके भुगतान संग्रह के अनुरोध की समीक्षा हो रही है। क्लब जल्द ही इसकी जाँच करेगा और आपको सूचना मिलेगी।',
    '',
  ],
  app_str_payment_collection: ['भुगतान संग्रह', ''],
  app_str_paid_by_member: ['इस समूह के लिए भुगतान करने वाले सदस्यों की सूची', ''],
  app_str_paid_amount_user: ['इस समूह के लिए आपका किया हुआ भुगतान', ''],

  // Its menu
  app_str_group_menu: ['समूह का मेनू', ''],
  app_str_delete_group: ['समूह हटाएँ', ''],
  app_str_report_group: ['समूह की शिकायत करें', ''],
  app_str_exit_group: ['समूह छोड़ें', ''],
  app_str_leave_group: ['समूह छोड़ें', ''],
  app_str_alert_leave_group: ['क्या आप सच में यह समूह छोड़ना चाहते हैं:', ''],
  // Also asked for before a member or an account goes
  app_str_delete_reason: ['कृपया कारण लिखें', ''],
  app_str_group_share_title: ['का एप्लिकेशन आ गया है ।', ''],
  app_str_group_share_description: ['सभी सदस्य नीचे दिए लिंक पर क्लिक करके तुरंत ही जुड़ें और अपना सदस्य ID कार्ड प्राप्त करे', ''],

  // Its details
  app_str_created: ['बनाया गया', ''],
  app_str_created_by: ['{date}, {name} द्वारा', ''],
  app_str_group_privacy: ['समूह की गोपनीयता', ''],
  app_str_private_group_info: ['केवल समूह के सदस्य पोस्ट और दूसरे सदस्यों को देख सकते हैं', ''],
  app_str_public_group_info: ['हर कोई पोस्ट और समूह के सदस्यों को देख सकता है', ''],
  app_str_new_security_code: ['नया कोड', ''],
  app_str_new_security_code_note: ['नया कोड बनते ही यह कोड काम नहीं करेगा।', ''],
  app_str_security_code_missing: ['सुरक्षा कोड लोड नहीं हुआ।', ''],

  // Members
  app_str_management: ['प्रबंधन', ''],
  app_str_creator_admin: ['निर्माता (एडमिन)', ''],
  app_str_hint_search_member: ['सदस्य खोजें', ''],
  app_str_no_member_found: ['कोई नहीं मिला। खोज केवल “सदस्य” में होती है, ऊपर के भागों में नहीं।', ''],
  app_str_letter_to: ['पत्र: {name}', ''],
  app_str_message_to: ['संदेश: {name}', ''],
  app_str_send_enquiry_popup_title: ['पूछताछ का संदेश भेजें:', ''],
  app_str_leave_message: ['कृपया संदेश लिखें..', ''],
  app_str_empty_message: ['कृपया अपना संदेश लिखें', ''],
  app_str_message_sent: ['आपका संदेश भेज दिया गया है', ''],
  app_str_empty_search_field_error_msg: ['खोजने के लिए नाम लिखें', ''],
  app_str_search_group_members_hint: ['इस समूह के सदस्य मिलते हैं।', ''],
  app_str_no_such_member_hint: ['इस समूह में ऐसे नाम का कोई नहीं है।', ''],
  app_str_group_members_hint: ['जो समूह से जुड़ते हैं, वे यहाँ दिखेंगे।', ''],
  app_str_group_managers_hint: ['जो समूह चलाने में मदद करते हैं, वे यहाँ दिखेंगे।', ''],

  // Managing them
  app_str_group_management: ['समूह का प्रबंधन', ''],
  app_str_management_unsaved: ['यह फ़ॉर्म केवल दिखाता है कि समूह में कौन क्या है। इसमें कुछ भी सहेजा नहीं जाता।', ''],
  app_str_member_name: ['सदस्य का नाम', ''],
  app_str_search_members: ['सदस्य खोजें..', ''],
  app_str_designation_name: ['पद का नाम', ''],
  app_str_custom_designation: ['अपना पद', ''],
  app_str_enter_designation: ['पद का नाम लिखें', ''],
  app_str_standard: ['कक्षा', ''],
  app_str_enter_standard: ['कक्षा लिखें', ''],
  app_str_roles: ['भूमिका', ''],
  app_str_select_roles: ['--भूमिका चुनें--', ''],
  app_str_joined_since: ['{date} से सदस्य', ''],
  app_str_removing_member: ['सदस्य को हटाया जा रहा है', '', 'Removing Member'],

  // Join requests
  app_str_pending_requests_hint: ['जो समूह से जुड़ना चाहते हैं, उनके अनुरोध यहाँ दिखेंगे।', ''],
  app_str_pending_req: ['लंबित अनुरोध', ''],
  app_str_view: ['देखें', ''],
  app_str_verify_document: ['दस्तावेज़ जाँचें', ''],
  app_str_verify_document_desc: ['कृपया अपलोड किया गया दस्तावेज़ जाँचें, फिर "पुष्टि करें" दबाएँ।', ''],
  app_str_associated_groups: ['जुड़े हुए समूह', ''],

  // Posts
  app_str_posts_appear_here: ['आपकी पोस्ट यहाँ दिखेंगी', ''],
  app_str_share_first_post: ['अपनी पहली पोस्ट लिखें', ''],
};
