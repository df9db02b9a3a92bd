import type { Labels } from '.';

export const labels: Labels = {
  app_str_group_parts_missing: ['Some parts of this page didn’t load.', 'इस पेज के कुछ हिस्से लोड नहीं हुए।'],
  // The page
  app_str_manager: ['Managers', 'प्रबंधक'],
  app_str_group_document: ['Documents', 'दस्तावेज़'],
  app_str_joining_template: ['Joining Template', 'जुड़ने का टेम्पलेट'],
  app_str_public_group: ['Public group', 'सार्वजनिक समूह'],
  app_str_private_group: ['Private group', 'निजी समूह'],
  app_str_you_are_member_since: ['You are member since', 'आपकी सदस्यता की शुरुआत:'],
  app_str_join_this_group_message: ['Join this group to view or post.', 'पोस्ट देखने या लिखने के लिए इस समूह से जुड़ें।'],
  app_str_group_waits: [
    'The club still has to approve this group. Nobody can join before that.',
    'क्लब को अभी इस समूह को मंज़ूरी देनी है। उससे पहले कोई नहीं जुड़ सकता।',
  ],
  app_str_group_invites: [
    'Nobody can join by themselves: members are invited.',
    'इस समूह से कोई अपने आप नहीं जुड़ सकता: सदस्यों को आमंत्रित किया जाता है।',
  ],
  app_str_group_join_requests: ['Group join requests', 'समूह से जुड़ने के अनुरोध'],
  app_str_approve_or_ignore: ['Approve or ignore requests', 'अनुरोध स्वीकार करें या छोड़ दें'],
  app_str_invite: ['Invite Relatives', 'रिश्तेदारों को बुलाएँ'],
  app_str_businesses: ['Businesses', 'व्यवसाय'],
  app_str_blood_donors: ['Blood Donors', 'रक्तदाता'],
  app_str_view_more: ['View more', 'और देखें'],
  app_str_featured: ['Featured', 'ख़ास'],
  app_str_survey: ['Survey', 'सर्वे'],
  app_str_events: ['Events', 'कार्यक्रम'],
  app_str_jobs: ['Jobs', 'नौकरियाँ'],
  app_str_group_id_card: ['My ID Card', 'मेरा पहचान-पत्र'],
  app_str_pending_posts: ['Pending Posts', 'लंबित पोस्ट'],

  // Collecting money
  app_str_add_edit_pay_collection: ['Add/Edit payment collection details', 'भुगतान संग्रह का विवरण जोड़ें या बदलें'],
  app_str_pay_collection_in_review_desc: [
    'Your payment collection request is in review. Which will be verified by the administration soon. You will be notified accordingly.',
    'आपके भुगतान संग्रह के अनुरोध की समीक्षा हो रही है। क्लब जल्द ही इसकी जाँच करेगा और आपको सूचना मिलेगी।',
  ],
  app_str_payment_collection: ['Payment Collection', 'भुगतान संग्रह'],
  app_str_paid_by_member: ['List of a group member who paid for this group', 'इस समूह के लिए भुगतान करने वाले सदस्यों की सूची'],
  app_str_paid_amount_user: ['Paid amount by you for this group', 'इस समूह के लिए आपका किया हुआ भुगतान'],

  // Its menu
  app_str_group_menu: ['Group menu', 'समूह का मेनू'],
  app_str_delete_group: ['Delete Group', 'समूह हटाएँ'],
  app_str_report_group: ['Report Group', 'समूह की शिकायत करें'],
  app_str_exit_group: ['Exit Group', 'समूह छोड़ें'],
  app_str_leave_group: ['Leave Group', 'समूह छोड़ें'],
  app_str_alert_leave_group: ['Are you sure you want to leave', 'क्या आप सच में यह समूह छोड़ना चाहते हैं:'],
  // Also asked for before a member or an account goes
  app_str_delete_reason: ['Please enter reason', 'कृपया कारण लिखें'],
  app_str_group_share_title: ['has an app now.', 'का एप्लिकेशन आ गया है ।'],
  app_str_group_share_description: [
    'Tap the link below to join at once, and get your member ID card.',
    'सभी सदस्य नीचे दिए लिंक पर क्लिक करके तुरंत ही जुड़ें और अपना सदस्य ID कार्ड प्राप्त करे',
  ],

  // Its details
  app_str_created: ['Created', 'बनाया गया'],
  app_str_created_by: ['{date} by {name}', '{date}, {name} द्वारा'],
  app_str_group_privacy: ['Group Privacy', 'समूह की गोपनीयता'],
  app_str_private_group_info: [
    'Only group member can see posts and other member of group',
    'केवल समूह के सदस्य पोस्ट और दूसरे सदस्यों को देख सकते हैं',
  ],
  app_str_public_group_info: [
    'Everyone can see posts and other members of group',
    'हर कोई पोस्ट और समूह के सदस्यों को देख सकता है',
  ],
  app_str_new_security_code: ['New code', 'नया कोड'],
  app_str_new_security_code_note: ['With a new code, this one no longer works.', 'नया कोड बनते ही यह कोड काम नहीं करेगा।'],
  app_str_security_code_missing: ['The security code didn’t load.', 'सुरक्षा कोड लोड नहीं हुआ।'],

  // Members
  app_str_management: ['Management', 'प्रबंधन'],
  app_str_creator_admin: ['Creator(Admin)', 'निर्माता (एडमिन)'],
  app_str_hint_search_member: ['Search Member', 'सदस्य खोजें'],
  app_str_no_member_found: [
    'Nobody found. The search looks through “Members” only, not through the sections above.',
    'कोई नहीं मिला। खोज केवल “सदस्य” में होती है, ऊपर के भागों में नहीं।',
  ],
  app_str_letter_to: ['Letter: {name}', 'पत्र: {name}'],
  app_str_message_to: ['Message: {name}', 'संदेश: {name}'],
  app_str_send_enquiry_popup_title: ['Send enquiry message to', 'पूछताछ का संदेश भेजें:'],
  app_str_leave_message: ['Please leave Message..', 'कृपया संदेश लिखें..'],
  app_str_empty_message: ['Please enter your message', 'कृपया अपना संदेश लिखें'],
  app_str_message_sent: ['Your message has been sent successfully', 'आपका संदेश भेज दिया गया है'],
  app_str_empty_search_field_error_msg: ['Type a name to search', 'खोजने के लिए नाम लिखें'],
  app_str_search_group_members_hint: ['Finds the members of this group.', 'इस समूह के सदस्य मिलते हैं।'],
  app_str_no_such_member_hint: ['Nobody in this group has such a name.', 'इस समूह में ऐसे नाम का कोई नहीं है।'],
  app_str_group_members_hint: ['Those who join the group appear here.', 'जो समूह से जुड़ते हैं, वे यहाँ दिखेंगे।'],
  app_str_group_managers_hint: ['Those who help to run the group appear here.', 'जो समूह चलाने में मदद करते हैं, वे यहाँ दिखेंगे।'],

  // Managing them
  app_str_group_management: ['Group Management', 'समूह का प्रबंधन'],
  app_str_management_unsaved: [
    'This form only shows what members are in the group. Nothing in it is saved.',
    'यह फ़ॉर्म केवल दिखाता है कि समूह में कौन क्या है। इसमें कुछ भी सहेजा नहीं जाता।',
  ],
  app_str_member_name: ['Member Name', 'सदस्य का नाम'],
  app_str_search_members: ['Search members..', 'सदस्य खोजें..'],
  app_str_designation_name: ['Designation Name', 'पद का नाम'],
  app_str_custom_designation: ['Custom Designation', 'अपना पद'],
  app_str_enter_designation: ['Enter designation name', 'पद का नाम लिखें'],
  app_str_standard: ['Class standard', 'कक्षा'],
  app_str_enter_standard: ['Enter class standard', 'कक्षा लिखें'],
  app_str_roles: ['Roles', 'भूमिका'],
  app_str_select_roles: ['--Select Roles--', '--भूमिका चुनें--'],
  app_str_joined_since: ['Joined since {date}', '{date} से सदस्य'],
  app_str_removing_member: ['Removing Member', 'सदस्य को हटाया जा रहा है'],

  // Join requests
  app_str_pending_requests_hint: [
    'Those who ask to join the group appear here.',
    'जो समूह से जुड़ना चाहते हैं, उनके अनुरोध यहाँ दिखेंगे।',
  ],
  app_str_pending_req: ['Pending Request', 'लंबित अनुरोध'],
  app_str_view: ['View', 'देखें'],
  app_str_verify_document: ['Verify Document', 'दस्तावेज़ जाँचें'],
  app_str_verify_document_desc: [
    'Please verify uploaded document and click on confirm button after verify.',
    'कृपया अपलोड किया गया दस्तावेज़ जाँचें, फिर "पुष्टि करें" दबाएँ।',
  ],
  app_str_associated_groups: ['Associated Groups', 'जुड़े हुए समूह'],

  // Posts
  app_str_posts_appear_here: ["When you share posts, they'll appear here", 'आपकी पोस्ट यहाँ दिखेंगी'],
  app_str_share_first_post: ['Share your first post', 'अपनी पहली पोस्ट लिखें'],
};
