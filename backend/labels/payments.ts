import type { Labels } from '.';

export const labels: Labels = {
  // Checkout
  app_str_payment: ['भुगतान', 'ચુકવણી'],
  app_str_amount: ['राशि', 'રકમ'],
  app_str_not_found_upi_app: ['भुगतान के लिए कोई ऐप नहीं मिला।', 'ચુકવણી માટે કોઈ ઍપ મળી નથી.'],
  app_str_other_payment_methods: ['भुगतान के दूसरे तरीक़े', 'ચુકવણીની બીજી રીતો'],
  app_str_payment_transaction_failed: ['भुगतान विफल रहा', 'ચુકવણી નિષ્ફળ ગઈ'],
  app_str_are_you_sure_you_want_cancel_this_payment: [
    'क्या आप यह भुगतान रद्द करना चाहते हैं?',
    'શું તમે આ ચુકવણી રદ કરવા માંગો છો?',
  ],
  app_str_payment_unanswered: [
    'अभी पता नहीं कि आपका भुगतान पहुँचा या नहीं। पता चलने तक कृपया दोबारा भुगतान न करें।',
    'તમારી ચુકવણી પહોંચી કે નહીં તે હજી ખબર નથી. ખબર પડે ત્યાં સુધી કૃપા કરીને ફરી ચુકવણી ન કરો.',
  ],
  app_str_check_again: ['फिर से देखें', 'ફરી તપાસો'],
  app_str_payment_in_window: ['कृपया खुली हुई विंडो में भुगतान करें।', 'કૃપા કરીને ખૂલેલી વિન્ડોમાં ચુકવણી કરો.'],
  app_str_payment_no_window: ['भुगतान का पेज खुला नहीं है।', 'ચુકવણીનું પેજ ખુલ્લું નથી.'],
  app_str_open_payment_page: ['भुगतान का पेज खोलें', 'ચુકવણીનું પેજ ખોલો'],

  // UPI apps
  app_str_upi_app: ['UPI ऐप', 'UPI ઍપ'],
  app_str_upi_error: ['कुछ गड़बड़ हो गई। कृपया भुगतान का दूसरा तरीक़ा चुनें।', 'કંઈક ખોટું થયું. કૃપા કરીને ચુકવણીની બીજી રીત પસંદ કરો.'],
  app_str_upi_not_installed: ['यह ऐप इस डिवाइस में नहीं है', 'આ ઍપ આ ડિવાઇસમાં નથી'],
  app_str_upi_cancelled: ['आपने लेन-देन रद्द कर दिया', 'તમે ટ્રાન્ઝેક્શન રદ કર્યું'],
  app_str_upi_invalid: ['यह ऐप यह लेन-देन नहीं कर सकता', 'આ ઍપ આ ટ્રાન્ઝેક્શન કરી શકતી નથી'],
  app_str_upi_transaction_id: ['लेन-देन ID', 'ટ્રાન્ઝેક્શન ID'],
  app_str_upi_response_code: ['जवाब का कोड', 'જવાબનો કોડ'],
  app_str_upi_reference_id: ['संदर्भ ID', 'સંદર્ભ ID'],
  app_str_upi_status: ['स्थिति', 'સ્થિતિ'],
  app_str_upi_approval_no: ['स्वीकृति संख्या', 'મંજૂરી નંબર'],

  // The result of a payment
  app_str_payment_confirmation: ['भुगतान की पुष्टि', 'ચુકવણીની પુષ્ટિ'],
  app_str_payment_desc: ['आपका भुगतान हो गया है\nलेन-देन का विवरण नीचे है', 'તમારી ચુકવણી થઈ ગઈ છે\nટ્રાન્ઝેક્શનની વિગતો નીચે છે'],
  app_str_payment_desc_pending: [
    'आपका भुगतान अभी हो रहा है\nलेन-देन का विवरण नीचे है',
    'તમારી ચુકવણી હજી ચાલુ છે\nટ્રાન્ઝેક્શનની વિગતો નીચે છે',
  ],
  app_str_payment_desc_failed: [
    'आपका भुगतान नहीं हो सका\nलेन-देन का विवरण नीचे है',
    'તમારી ચુકવણી થઈ શકી નહીં\nટ્રાન્ઝેક્શનની વિગતો નીચે છે',
  ],
  app_str_payment_successful: ['भुगतान सफल रहा', 'ચુકવણી સફળ થઈ'],
  app_str_payment_paid: ['भुगतान हो गया', 'ચુકવણી થઈ'],
  app_str_payment_pending: ['बाक़ी है', 'બાકી છે'],
  app_str_payment_not_made: ['मैंने अभी भुगतान नहीं किया है', 'મેં હજી ચુકવણી કરી નથી'],
  app_str_payment_cancelled: ['भुगतान रद्द किया गया', 'ચુકવણી રદ કરવામાં આવી'],
  app_str_payment_desc_cancelled: ['कोई पैसा नहीं आया है।', 'કોઈ પૈસા આવ્યા નથી.'],
  app_str_payment_not_paid: ['भुगतान नहीं हुआ', 'ચુકવણી થઈ નથી'],
  app_str_payment_earlier: [
    'यह ₹\u00a0{earlier} का पहले का भुगतान है। अभी जो ₹\u00a0{now} देने हैं, वे बाक़ी हैं।',
    'આ ₹\u00a0{earlier}ની અગાઉની ચુકવણી છે. હમણાં જે ₹\u00a0{now} ચૂકવવાના છે તે બાકી છે.',
  ],
  app_str_payment_earlier_same: [
    'यह ₹\u00a0{amount} का भुगतान आप पहले कर चुके हैं। दोबारा तभी करें जब आप एक और भुगतान करना चाहते हों।',
    'આ ₹\u00a0{amount}ની ચુકવણી તમે પહેલાં કરી ચૂક્યા છો. બીજી ચુકવણી કરવી હોય તો જ ફરી કરો.',
  ],
  app_str_has_plan_already: ['आपके पास पहले से एक प्लान है।', 'તમારી પાસે પહેલેથી એક પ્લાન છે.'],
  app_str_event_payment_failed: [
    '“{event}” के लिए आपका भुगतान विफल रहा, इसलिए आप शामिल नहीं हुए हैं।',
    '“{event}” માટે તમારી ચુકવણી નિષ્ફળ ગઈ, તેથી તમે જોડાયા નથી.',
  ],
  app_str_event_payment_missing: [
    'आपका भुगतान अभी नहीं पहुँचा है, इसलिए आप शामिल नहीं हुए हैं। कृपया आयोजकों को बताएँ।',
    'તમારી ચુકવણી હજી પહોંચી નથી, તેથી તમે જોડાયા નથી. કૃપા કરીને આયોજકોને જણાવો.',
  ],
  app_str_event_paid_too_late: [
    '“{event}” के लिए आपका भुगतान पहुँच गया है, लेकिन शामिल होने के लिए देर हो चुकी थी। कृपया आयोजकों से पूछें।',
    '“{event}” માટે તમારી ચુકવણી પહોંચી ગઈ છે, પણ જોડાવા માટે મોડું થઈ ગયું હતું. કૃપા કરીને આયોજકોને પૂછો.',
  ],
  app_str_event_paid_though_free: [
    'आपने इस कार्यक्रम के लिए भुगतान किया है: ₹\u00a0{amount}, लेन-देन {number}। कृपया आयोजकों को बताएँ।',
    'તમે આ કાર્યક્રમ માટે ચુકવણી કરી છે: ₹\u00a0{amount}, ટ્રાન્ઝેક્શન {number}. કૃપા કરીને આયોજકોને જણાવો.',
  ],
  app_str_event_paid_twice: [
    'आपने इस कार्यक्रम के लिए एक बार और भुगतान किया है: ₹\u00a0{amount}, लेन-देन {number}। कृपया आयोजकों को बताएँ।',
    'તમે આ કાર્યક્રમ માટે એક વાર વધુ ચુકવણી કરી છે: ₹\u00a0{amount}, ટ્રાન્ઝેક્શન {number}. કૃપા કરીને આયોજકોને જણાવો.',
  ],
  app_str_payment_maybe_under_way: [
    'शायद ₹\u00a0{amount} का एक और भुगतान चल रहा है।',
    'કદાચ ₹\u00a0{amount}ની બીજી ચુકવણી ચાલુ છે.',
  ],
  app_str_event_joined_late: [
    'आपका भुगतान पहुँच गया है। आप “{event}” में शामिल हो गए हैं।',
    'તમારી ચુકવણી પહોંચી ગઈ છે. તમે “{event}” માં જોડાઈ ગયા છો.',
  ],
  app_str_plan_paid_twice: [
    'शायद आपने किसी और प्लान के लिए भी भुगतान किया है। कृपया क्लब से पूछें।',
    'કદાચ તમે બીજા પ્લાન માટે પણ ચુકવણી કરી છે. કૃપા કરીને ક્લબને પૂછો.',
  ],
  app_str_pay_now: ['अभी भुगतान करें', 'હમણાં ચુકવણી કરો'],
  app_str_check_status: ['स्थिति देखें', 'સ્થિતિ જુઓ'],
  app_str_payment_for: ['किसके लिए', 'શેના માટે'],
  app_str_transaction_num: ['लेन-देन नंबर', 'ટ્રાન્ઝેક્શન નંબર'],
  app_str_payment_date_time: ['तारीख़ और समय', 'તારીખ અને સમય'],
  app_str_payment_method: ['भुगतान का तरीक़ा', 'ચુકવણીની રીત'],
  app_str_share_payment_receipt: ['भुगतान की रसीद साझा करें', 'ચુકવણીની રસીદ શેર કરો'],

  // Receipt
  app_str_view_receipt: ['रसीद देखें', 'રસીદ જુઓ'],
  app_str_transaction_receipt: ['भुगतान की रसीद', 'ચુકવણીની રસીદ'],
  app_str_payment_date: ['भुगतान की तारीख़', 'ચુકવણીની તારીખ'],
  app_str_order_id: ['ऑर्डर ID', 'ઑર્ડર ID'],
  app_str_payer_name: ['नाम', 'નામ'],
  app_str_receipt_thanks: [
    'किसी ज़रूरतमंद की मदद के लिए आपने जो समय और मेहनत दी, हम उसकी क़द्र करते हैं। मदद के लिए धन्यवाद।',
    'કોઈ જરૂરિયાતમંદની મદદ માટે તમે આપેલા સમય અને મહેનતની અમે કદર કરીએ છીએ. મદદ બદલ આભાર.',
  ],

  // Premium membership
  app_str_support_club: ['क्लब का साथ दें', 'ક્લબને ટેકો આપો'],
  app_str_support_pexon_club_by_subscribe: ['प्रीमियम सदस्यता लेकर क्लब का साथ दें', 'પ્રીમિયમ સભ્યપદ લઈને ક્લબને ટેકો આપો'],
  app_str_show_premium_plans: ['प्रीमियम प्लान देखें', 'પ્રીમિયમ પ્લાન જુઓ'],
  app_str_premium_plan: ['प्रीमियम प्लान', 'પ્રીમિયમ પ્લાન'],
  app_str_membership_contribution_text: ['आपके योगदान से क्लब चलता है', 'તમારા યોગદાનથી ક્લબ ચાલે છે'],
  app_str_support_email: ['support@example.com', 'support@example.com', 'support@example.com'],
  app_str_premium_plan_tag_line: [
    'कोई प्रश्न? support@example.com पर लिखें या +919876500100 पर कॉल करें।',
    'કોઈ પ્રશ્ન છે? support@example.com પર લખો અથવા +919876500100 પર કૉલ કરો.',
    'Questions? Write to support@example.com or call +919876500100.',
  ],
  app_str_opening_whatsapp: ['WhatsApp खुल रहा है', 'WhatsApp ખૂલી રહ્યું છે'],
  app_str_already_applied: ['आवेदन हो चुका है', 'અરજી થઈ ગઈ છે'],
  app_str_membership_plan_select: ['यह प्लान चुनें', 'આ પ્લાન પસંદ કરો'],
  app_str_thank_you_for_support_pexon_club_by_subscribe: ['क्लब का साथ देने के लिए धन्यवाद', 'ક્લબને ટેકો આપવા બદલ આભાર'],
  app_str_membership_plan_start_date: ['शुरू होने की तारीख़', 'શરૂ થવાની તારીખ'],
  app_str_membership_plan_end_date: ['ख़त्म होने की तारीख़', 'પૂરી થવાની તારીખ'],
  app_str_register_business_desc: [
    'प्रीमियम सदस्यता के लिए अपना व्यवसाय या पेशा पंजीकृत करें।',
    'પ્રીમિયમ સભ્યપદ માટે તમારો વ્યવસાય નોંધાવો.',
  ],
  app_str_top_desc2: [
    'Varnaks Club का साथ कैसे दें, यह जानने के लिए +919876500100 या +919876500101 पर कॉल करें।',
    'Varnaks Clubને કેવી રીતે ટેકો આપવો તે જાણવા +919876500100 અથવા +919876500101 પર કૉલ કરો.',
    'Call +919876500100 or +919876500101 to learn how you can support the Varnaks Club.',
  ],

  // Benefits of a membership
  app_str_membership_feature_new_premium_member_benifits: ['प्रीमियम सदस्यों के फ़ायदे', 'પ્રીમિયમ સભ્યોના ફાયદા'],
  app_str_membership_feature_new_position_near_by: ['आस-पास के व्यवसायों में जगह', 'નજીકના વ્યવસાયોમાં સ્થાન'],
  app_str_membership_feature_new_social_media: ['सोशल मीडिया', 'સોશિયલ મીડિયા'],
  app_str_membership_feature_priority_in_search_results: ['खोज में प्राथमिकता', 'શોધમાં અગ્રતા'],
  app_str_membership_feature_new_investment_opportunities: ['निवेश के अवसर', 'રોકાણની તકો'],
  app_str_membership_feature_new_premium_business: ['प्रीमियम व्यवसाय', 'પ્રીમિયમ વ્યવસાય'],
  app_str_membership_feature_new_premium_member: ['प्रीमियम सदस्य', 'પ્રીમિયમ સભ્ય'],
  app_str_membership_feature_new_product_listing: ['उत्पादों की सूची', 'ઉત્પાદનોની યાદી'],
  app_str_membership_feature_new_service_listing: ['सेवाओं की सूची', 'સેવાઓની યાદી'],
  app_str_membership_feature_new_details_inquires: ['पूछताछ का विवरण', 'પૂછપરછની વિગતો'],
  app_str_membership_feature_new_register_your_business: ['अपना व्यवसाय पंजीकृत करें', 'તમારો વ્યવસાય નોંધાવો'],
  app_str_membership_feature_new_chat_potential: ['संभावित ग्राहकों से चैट', 'સંભવિત ગ્રાહકો સાથે ચૅટ'],
};
