import type { Labels } from '.';

export const labels: Labels = {
  // Checkout
  app_str_payment: ['Payment', 'भुगतान'],
  app_str_amount: ['Amount', 'राशि'],
  app_str_not_found_upi_app: ['No apps found to handle transaction.', 'लेन-देन के लिए कोई ऐप नहीं मिला।'],
  app_str_other_payment_methods: ['Other Payment Methods', 'भुगतान के दूसरे तरीक़े'],
  app_str_payment_transaction_failed: ['Payment transaction failed', 'भुगतान का लेन-देन विफल रहा'],
  app_str_are_you_sure_you_want_cancel_this_payment: [
    'Are you sure you want cancel this payment ?',
    'क्या आप यह भुगतान रद्द करना चाहते हैं?',
  ],
  app_str_payment_unanswered: [
    'We don’t know yet whether your payment has arrived. Please don’t pay again before you do.',
    'अभी पता नहीं कि आपका भुगतान पहुँचा या नहीं। पता चलने तक कृपया दोबारा भुगतान न करें।',
  ],
  app_str_check_again: ['Check again', 'फिर से देखें'],
  app_str_payment_in_window: ['Please pay in the window that has opened.', 'कृपया खुली हुई विंडो में भुगतान करें।'],
  app_str_payment_no_window: ['The payment page isn’t open.', 'भुगतान का पेज खुला नहीं है।'],
  app_str_open_payment_page: ['Open the payment page', 'भुगतान का पेज खोलें'],

  // UPI apps
  app_str_upi_app: ['UPI app', 'UPI ऐप'],
  app_str_upi_error: [
    'Something went wrong. Please choose another payment method.',
    'कुछ गड़बड़ हो गई। कृपया भुगतान का दूसरा तरीक़ा चुनें।',
  ],
  app_str_upi_not_installed: ['Requested app not installed on device', 'यह ऐप इस डिवाइस में नहीं है'],
  app_str_upi_cancelled: ['You cancelled the transaction', 'आपने लेन-देन रद्द कर दिया'],
  app_str_upi_invalid: ['Requested app cannot handle the transaction', 'यह ऐप यह लेन-देन नहीं कर सकता'],
  app_str_upi_transaction_id: ['Transaction Id', 'लेन-देन आईडी'],
  app_str_upi_response_code: ['Response Code', 'जवाब का कोड'],
  app_str_upi_reference_id: ['Reference Id', 'संदर्भ आईडी'],
  app_str_upi_status: ['Status', 'स्थिति'],
  app_str_upi_approval_no: ['Approval No', 'स्वीकृति संख्या'],

  // What became of it
  app_str_payment_confirmation: ['Payment Confirmation', 'भुगतान की पुष्टि'],
  app_str_payment_desc: [
    'Your payment has been processed\nDetails of transaction are included below',
    'आपका भुगतान हो गया है\nलेन-देन का विवरण नीचे है',
  ],
  app_str_payment_desc_pending: [
    'Your payment is under processing\nDetails of transaction are included below',
    'आपका भुगतान अभी हो रहा है\nलेन-देन का विवरण नीचे है',
  ],
  app_str_payment_desc_failed: [
    'Your payment is failed\nDetails of transaction are included below',
    'आपका भुगतान नहीं हो सका\nलेन-देन का विवरण नीचे है',
  ],
  app_str_payment_successful: ['Payment Successful', 'भुगतान सफल रहा'],
  app_str_payment_paid: ['Paid', 'भुगतान हो गया'],
  app_str_payment_pending: ['Pending', 'बाक़ी है'],
  app_str_payment_not_made: ['I haven’t paid yet', 'मैंने अभी भुगतान नहीं किया है'],
  app_str_payment_another: ['Make another payment', 'एक और भुगतान करें'],
  app_str_check_status: ['Check Status', 'स्थिति देखें'],
  app_str_payment_for: ['Payment for', 'किसके लिए'],
  app_str_transaction_num: ['Transaction Number', 'लेन-देन संख्या'],
  app_str_payment_date_time: ['Date & Time', 'तारीख़ और समय'],
  app_str_payment_method: ['Payment Method', 'भुगतान का तरीक़ा'],
  app_str_share_payment_receipt: ['Share Payment Receipt', 'भुगतान की रसीद शेयर करें'],

  // Receipt
  app_str_view_receipt: ['View Receipt', 'रसीद देखें'],
  app_str_transaction_receipt: ['TRANSACTION RECEIPT', 'लेन-देन की रसीद'],
  app_str_payment_date: ['Payment Date', 'भुगतान की तारीख़'],
  app_str_order_id: ['Order ID', 'ऑर्डर आईडी'],
  app_str_payer_name: ['Name', 'नाम'],
  app_str_receipt_thanks: [
    'We appreciate the time & effort you have put in to help someone in need.Thank You for being Helpful.',
    'किसी ज़रूरतमंद की मदद के लिए आपने जो समय और मेहनत दी, हम उसकी क़द्र करते हैं। मदद के लिए धन्यवाद।',
  ],

  // Premium membership
  app_str_support_club: ['Support the club', 'क्लब का साथ दें'],
  app_str_support_pexon_club_by_subscribe: [
    'Support the club with a premium membership',
    'प्रीमियम सदस्यता लेकर क्लब का साथ दें',
  ],
  app_str_show_premium_plans: ['Show premium plans', 'प्रीमियम प्लान देखें'],
  app_str_premium_plan: ['Premium plans', 'प्रीमियम प्लान'],
  app_str_membership_contribution_text: ['Your contribution keeps the club running', 'आपके योगदान से क्लब चलता है'],
  app_str_support_email: ['support@example.com', 'support@example.com'],
  app_str_premium_plan_tag_line: [
    'Questions? Write to support@example.com or call +919876500100.',
    'कोई सवाल? support@example.com पर लिखें या +919876500100 पर कॉल करें।',
  ],
  app_str_opening_whatsapp: ['Opening WhatsApp', 'WhatsApp खुल रहा है'],
  app_str_already_applied: ['Already applied', 'आवेदन हो चुका है'],
  app_str_membership_plan_select: ['Choose this plan', 'यह प्लान चुनें'],
  app_str_thank_you_for_support_pexon_club_by_subscribe: [
    'Thank you for supporting the club',
    'क्लब का साथ देने के लिए धन्यवाद',
  ],
  app_str_membership_plan_start_date: ['Start Date', 'शुरू होने की तारीख़'],
  app_str_membership_plan_end_date: ['End Date', 'ख़त्म होने की तारीख़'],
  app_str_register_business_desc: [
    'Register your business / Profession to get a premium membership.',
    'प्रीमियम सदस्यता के लिए अपना व्यवसाय या पेशा पंजीकृत करें।',
  ],
  app_str_top_desc2: [
    'Call +919876500100 or +919876500101 to learn how you can support the Varnaks Club.',
    'वर्णक्स क्लब का साथ कैसे दें, यह जानने के लिए +919876500100 या +919876500101 पर कॉल करें।',
  ],

  // What members get for it
  app_str_membership_feature_new_premium_member_benifits: ['Benefits of premium members', 'प्रीमियम सदस्यों के फ़ायदे'],
  app_str_membership_feature_new_position_near_by: ['Position in nearby businesses', 'आसपास के व्यवसायों में जगह'],
  app_str_membership_feature_new_social_media: ['Social media', 'सोशल मीडिया'],
  app_str_membership_feature_priority_in_search_results: ['Priority in search results', 'खोज में प्राथमिकता'],
  app_str_membership_feature_new_investment_opportunities: ['Investment opportunities', 'निवेश के अवसर'],
  app_str_membership_feature_new_premium_business: ['Premium business', 'प्रीमियम व्यवसाय'],
  app_str_membership_feature_new_premium_member: ['Premium member', 'प्रीमियम सदस्य'],
  app_str_membership_feature_new_product_listing: ['Product listing', 'उत्पादों की सूची'],
  app_str_membership_feature_new_service_listing: ['Service listing', 'सेवाओं की सूची'],
  app_str_membership_feature_new_details_inquires: ['Details of inquiries', 'पूछताछ का विवरण'],
  app_str_membership_feature_new_register_your_business: ['Register your business', 'अपना व्यवसाय पंजीकृत करें'],
  app_str_membership_feature_new_chat_potential: ['Chat with potential customers', 'संभावित ग्राहकों से चैट'],
};
