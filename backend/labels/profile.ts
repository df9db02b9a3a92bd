import type { Labels } from '.';

export const labels: Labels = {
  // The profile
  app_str_title_profile: ['प्रोफ़ाइल', 'પ્રોફાઇલ'],
  app_str_profile_id: ['प्रोफ़ाइल ID', 'પ્રોફાઇલ ID'],
  app_str_home_tab_post: ['पोस्ट', 'પોસ્ટ'],
  app_str_view_picture: ['तस्वीर देखें', 'ફોટો જુઓ'],
  app_str_hidden_from_others: ['दूसरों से छिपा हुआ', 'બીજાથી છુપાવેલું'],
  app_str_edit_profile: ['प्रोफ़ाइल बदलें', 'પ્રોફાઇલમાં ફેરફાર કરો'],
  app_str_blood_group: ['रक्त समूह', 'બ્લડ ગ્રૂપ'],
  app_str_edu_que_req: ['शैक्षणिक योग्यता', 'શૈક્ષણિક લાયકાત'],
  app_str_one_interest: ['रुचि', 'રુચિ'],
  app_str_interests: ['रुचियाँ', 'રુચિઓ'],
  app_str_company_name: ['कंपनी का नाम', 'કંપનીનું નામ'],
  app_str_ass_org_name: ['जुड़ी हुई संस्थाएँ', 'જોડાયેલી સંસ્થાઓ'],
  app_str_profile_visibility_private: ['यह प्रोफ़ाइल निजी है', 'આ પ્રોફાઇલ ખાનગી છે'],
  app_str_profile_hint: ['यह सदस्य अपने बारे में जो बताते हैं, वह यहाँ दिखता है', 'આ સભ્ય પોતાના વિશે જે જણાવે તે અહીં દેખાય છે'],
  app_str_own_posts_hint: ['आप जो पोस्ट करते हैं, वह यहाँ दिखता है', 'તમે જે પોસ્ટ કરો તે અહીં દેખાય છે'],
  app_str_posts_hint: ['यह सदस्य जो पोस्ट करते हैं, वह यहाँ दिखता है', 'આ સભ્ય જે પોસ્ટ કરે તે અહીં દેખાય છે'],
  app_str_blocked_hint: ['जिन सदस्यों को आप ब्लॉक करते हैं, वे यहाँ दिखते हैं', 'તમે જે સભ્યોને બ્લૉક કરો તે અહીં દેખાય છે'],
  app_str_msg_private_group: ['ओह! समूह निजी रखे गए हैं', 'ઓહ! ગ્રૂપ ખાનગી રાખેલાં છે'],

  // Looking for work
  app_str_workplace: ['काम की जगह', 'કામનું સ્થળ'],
  app_str_work_type: ['काम का प्रकार', 'કામનો પ્રકાર'],
  app_str_experience: ['अनुभव', 'અનુભવ'],
  app_str_years: ['वर्ष', 'વર્ષ'],
  app_str_skills: ['कौशल', 'કૌશલ્ય'],
  app_str_location: ['स्थान', 'સ્થળ'],

  // Reporting and blocking
  app_str_report_or_block: ['शिकायत या ब्लॉक करें', 'ફરિયાદ કે બ્લૉક કરો'],
  app_str_report_user: ['सदस्य की शिकायत करें', 'સભ્યની ફરિયાદ કરો'],
  app_str_block: ['सदस्य को ब्लॉक करें', 'સભ્યને બ્લૉક કરો'],
  app_str_blockapp_str_unblock: ['सदस्य को अनब्लॉक करें', 'સભ્યને અનબ્લૉક કરો'],
  app_str_unblock: ['अनब्लॉक करें', 'અનબ્લૉક કરો'],
  app_str_block_user_alert: ['क्या आप वाक़ई इस सदस्य को ब्लॉक करना चाहते हैं?', 'શું તમે ખરેખર આ સભ્યને બ્લૉક કરવા માંગો છો?'],
  // The name stands between the next two.
  app_str_block_user_alert2: ['ब्लॉक करने पर', 'બ્લૉક કરવાથી'],
  app_str_block_user_alert3: [
    ' को Varnaks Club में आपकी कोई पोस्ट नहीं दिखेगी, और आप भी इस ऐप में नहीं मिलेंगे।',
    'ને Varnaks Clubમાં તમારી કોઈ પોસ્ટ દેખાશે નહીં, અને તમે પણ આ ઍપમાં મળશો નહીં.',
    ', he/she will not be able to see any of your content shared in Varnaks Club. Even he/she will not find you in this app.',
  ],
  app_str_unblock_user_alert: ['क्या आप वाक़ई अनब्लॉक करना चाहते हैं:', 'શું તમે ખરેખર અનબ્લૉક કરવા માંગો છો:'],
  app_str_unblock_user_alert2: ['अनब्लॉक करने पर', 'અનબ્લૉક કરવાથી'],
  app_str_unblock_user_alert3: [
    ' को Varnaks Club में आपकी पोस्ट फिर से दिखेंगी।',
    'ને Varnaks Clubમાં તમારી પોસ્ટ ફરીથી દેખાશે.',
    ', he/she will be able to again see your content shared in Varnaks Club',
  ],

  // Settings
  app_str_settings: ['सेटिंग', 'સેટિંગ'],
  'app_str_privacy,': ['गोपनीयता', 'ગોપનીયતા'],
  'app_str_blocked_accounts,': ['ब्लॉक किए गए खाते', 'બ્લૉક કરેલાં ખાતાં'],
  app_str_choice_profile_visibility: ['दूसरे सदस्य क्या देखें', 'બીજા સભ્યો શું જુએ'],
  app_str_choice_profile_picture: ['प्रोफ़ाइल तस्वीर', 'પ્રોફાઇલ ફોટો'],
  app_str_choice_email_visibility: ['ई-मेल', 'ઈ-મેલ'],
  app_str_choice_phone_number_visibility: ['फ़ोन नंबर', 'ફોન નંબર'],
  app_str_choice_birthdate: ['जन्मदिन', 'જન્મદિવસ'],
  app_str_choice_gender: ['लिंग', 'લિંગ'],
  app_str_choice_blood_group: ['रक्त समूह', 'બ્લડ ગ્રૂપ'],
  app_str_choice_location: ['पता', 'સરનામું'],
  app_str_choice_designation: ['पद', 'હોદ્દો'],
  app_str_choice_company_visibility: ['कंपनी का नाम', 'કંપનીનું નામ'],
  app_str_choice_education_qualification: ['शैक्षणिक योग्यता', 'શૈક્ષણિક લાયકાત'],
  app_str_choice_associated_org_name: ['जुड़ी हुई संस्थाएँ', 'જોડાયેલી સંસ્થાઓ'],
  app_str_choice_associated_groups: ['समूह', 'ગ્રૂપ'],
  app_str_choice_interests: ['रुचियाँ', 'રુચિઓ'],
  app_str_choice_messages_from_members: ['सदस्यों के संदेश', 'સભ્યોના સંદેશા'],
  app_str_choice_enquiries: ['पूछताछ', 'પૂછપરછ'],
  app_str_choice_birthday_greetings: ['जन्मदिन की शुभकामनाएँ', 'જન્મદિવસની શુભેચ્છાઓ'],
  app_str_blocked_users: ['ब्लॉक किए गए सदस्य', 'બ્લૉક કરેલા સભ્યો'],

  // Deleting the account
  app_str_delete_my_acc: ['मेरा खाता हटाएँ', 'મારું ખાતું કાઢી નાખો'],
  app_str_deleting_account_from: ['अपना खाता हटाएँ:', 'તમારું ખાતું કાઢી નાખો:'],
  app_str_delete_account_desc: [
    'आप Varnaks Club से अपना खाता हटा सकते हैं। इसके लिए नीचे का बटन दबाएँ। ध्यान रखें: खाता हटाने के बाद आपकी पोस्ट और साझा की गई जानकारी वापस नहीं मिलेगी। सभी संदेश, सूचनाएँ, इतिहास और दूसरे विवरण भी हटा दिए जाएँगे।',
    'તમે Varnaks Clubમાંથી તમારું ખાતું કાઢી નાખી શકો છો. આ માટે નીચેનું બટન દબાવો. ધ્યાન રાખો: ખાતું કાઢી નાખ્યા પછી તમારી પોસ્ટ અને શેર કરેલી માહિતી પાછી મળશે નહીં. બધા સંદેશા, સૂચનાઓ, ઇતિહાસ અને બીજી વિગતો પણ કાઢી નાખવામાં આવશે.',
    "Yes, there is a provision to delete your account from the Varnaks Club. So if you want to delete your account Click on this delete button. Keep in mind that When someone deletes his/her account on Varnaks Club, they won't be able to retrieve the content posted or information that has been shared earlier on Application. All message notifications, history, and other details will also be deleted.",
  ],
  app_str_account_deleted: ['आपका खाता हटा दिया गया है।', 'તમારું ખાતું કાઢી નાખવામાં આવ્યું છે.'],
  app_str_account_delete_request: ['खाता हटाने का अनुरोध करें', 'ખાતું કાઢી નાખવા વિનંતી કરો'],
  app_str_delete_acc_terms_string: [
    'खाता हटाकर आप हमारे नियम और शर्तें स्वीकार करते हैं।',
    'ખાતું કાઢી નાખીને તમે અમારા નિયમો અને શરતો સ્વીકારો છો.',
  ],
  app_str_accept_terms: ['कृपया नियम और शर्तें स्वीकार करें', 'કૃપા કરીને નિયમો અને શરતો સ્વીકારો'],

  // Editing the profile
  app_str_title_edit_profile: ['प्रोफ़ाइल बदलें', 'પ્રોફાઇલમાં ફેરફાર કરો'],
  app_str_verify_number: ['नंबर सत्यापित करें', 'નંબર ચકાસો'],
  app_str_education: ['शिक्षा', 'શિક્ષણ'],
  app_str_interest: ['रुचि', 'રુચિ'],
  app_str_not_selected: ['नहीं चुना गया', 'પસંદ કર્યું નથી'],
  app_str_willing_to_donate_blood: ['रक्तदान के लिए तैयार!', 'રક્તદાન માટે તૈયાર!'],
  app_str_picture_stays_small: [
    'दूसरे फिर भी आपकी तस्वीर देखते हैं, पर उसे बड़ा नहीं कर सकते।',
    'બીજાઓ હજી પણ તમારો ફોટો જુએ છે, પણ તેને મોટો કરી શકતા નથી.',
  ],
  app_str_donors_are_seen: [
    'जब तक यह चालू है, दूसरे सदस्यों को रक्तदाताओं में आप, आपका फ़ोन नंबर और आपका ई-मेल पता दिखते हैं, भले ही आपकी प्रोफ़ाइल उन्हें छिपाती हो।',
    'આ ચાલુ હોય ત્યાં સુધી બીજા સભ્યોને રક્તદાતાઓમાં તમે, તમારો ફોન નંબર અને તમારું ઈ-મેલ સરનામું દેખાય છે, ભલે તમારી પ્રોફાઇલ તે છુપાવતી હોય.',
  ],
  app_str_blood_group_first: ['कृपया अपना रक्त समूह चुनें', 'કૃપા કરીને તમારું બ્લડ ગ્રૂપ પસંદ કરો'],
  app_str_notification: ['सूचनाएँ', 'સૂચનાઓ'],
  app_str_is_hiring: ['नौकरी दे रहे हैं', 'નોકરી આપીએ છીએ'],
  app_str_job_hiring_msg: [
    'यहाँ से नौकरी की पोस्ट डालने के लिए इसे चालू करके सहेजें',
    'અહીંથી નોકરીની પોસ્ટ મૂકવા માટે આ ચાલુ કરીને સાચવો',
  ],
  app_str_register_business_for_hiring: [
    'नौकरी देने के लिए कृपया अपना व्यवसाय पंजीकृत करें',
    'નોકરી આપવા માટે કૃપા કરીને તમારો વ્યવસાય નોંધાવો',
  ],
  app_str_create_job: ['नौकरी जोड़ें', 'નોકરી ઉમેરો'],
  app_str_profile_picture_unsent: [
    'आपकी तस्वीर नहीं पहुँची। कृपया उसे फिर से चुनें।',
    'તમારો ફોટો પહોંચ્યો નથી. કૃપા કરીને તે ફરી પસંદ કરો.',
  ],

  // What somebody who looks for work tells
  app_str_will_we_send_you_relevant_job_recommendations_based_on_your_preferences_selection_as_below_fields: [
    'नीचे चुनी गई पसंद के अनुसार हम आपको उपयुक्त नौकरियाँ सुझाएँगे।',
    'નીચેની તમારી પસંદગી મુજબ અમે તમને યોગ્ય નોકરીઓ સૂચવીશું.',
  ],
  app_str_add_job_skills: ['कौशल जोड़ें', 'કૌશલ્ય ઉમેરો'],
  'app_str_add_skill_keywords_to_make_your_job_more_visible_to_the_right_candidate_select_up_to_10)': [
    'कौशल जोड़ें, ताकि हम आपके लिए उपयुक्त नौकरियाँ सुझा सकें (10 तक चुनें)',
    'કૌશલ્યો ઉમેરો, જેથી અમે તમને અનુકૂળ નોકરીઓ સૂચવી શકીએ (10 સુધી પસંદ કરો)',
  ],
  app_str_location_preferences: ['पसंदीदा स्थान', 'પસંદગીનાં સ્થળો'],
  app_str_select_location: ['स्थान जोड़ें', 'સ્થળ ઉમેરો'],
  app_str_education_qualification_you_require: ['शैक्षणिक योग्यता', 'શૈક્ષણિક લાયકાત'],
  app_str_add_job_education: ['शिक्षा जोड़ें', 'શિક્ષણ ઉમેરો'],
  app_str_write_minimum_experience_in_years: ['कम से कम अनुभव, वर्षों में', 'ઓછામાં ઓછો અનુભવ, વર્ષમાં'],
  app_str_workplace_type_preference: ['काम की पसंदीदा जगह', 'કામનું પસંદગીનું સ્થળ'],
  app_str_employment_type_preference: ['काम का पसंदीदा प्रकार', 'કામનો પસંદગીનો પ્રકાર'],
  app_str_make_a_selection: ['चुनें', 'પસંદ કરો'],
  app_str_update_job_details: ['नौकरी का विवरण अपडेट करें', 'નોકરીની વિગતો અપડેટ કરો'],
  app_str_location_required: ['कृपया कम से कम एक स्थान चुनें', 'કૃપા કરીને ઓછામાં ઓછું એક સ્થળ પસંદ કરો'],
  app_str_add_education: ['कृपया कम से कम एक शैक्षणिक योग्यता चुनें', 'કૃપા કરીને ઓછામાં ઓછી એક શૈક્ષણિક લાયકાત પસંદ કરો'],
  app_str_workplace_required: ['काम की जगह चुनना ज़रूरी है', 'કામનું સ્થળ પસંદ કરવું જરૂરી છે'],
  app_str_employee_type_required: ['काम का प्रकार चुनना ज़रूरी है', 'કામનો પ્રકાર પસંદ કરવો જરૂરી છે'],
  app_str_roles_in: ['{skill} का काम', '{skill}નું કામ'],
  app_str_looking_for_job_save_success: ['नौकरी का विवरण अपडेट हो गया', 'નોકરીની વિગતો અપડેટ થઈ ગઈ'],

  // The side menu
  app_str_bottombar_menu_item_profile: ['प्रोफ़ाइल', 'પ્રોફાઇલ'],
  app_str_news: ['ख़बरें', 'સમાચાર'],
  app_str_rewards: ['इनाम', 'ઇનામ'],
  app_str_magazines: ['पत्रिकाएँ', 'સામયિકો'],
  app_str_bottombar_menu_item_inbox: ['इनबॉक्स', 'ઇનબૉક્સ'],
  app_str_become_agent: ['प्रतिनिधि बनें', 'પ્રતિનિધિ બનો'],
  app_str_share_this_app: ['यह ऐप साझा करें', 'આ ઍપ શેર કરો'],
  app_str_bottombar_menu_item_donate: ['प्रीमियम सदस्यता', 'પ્રીમિયમ સભ્યપદ'],
  app_str_business_under_review_msg: ['आपके व्यवसाय की जाँच हो रही है।', 'તમારા વ્યવસાયની ચકાસણી ચાલી રહી છે.'],

  // Writing to the club
  app_str_contact_us: ['संपर्क करें', 'સંપર્ક કરો'],
  app_str_contact_us_instruction: ['क्लब को लिखें। हर संदेश पढ़ा जाता है।', 'ક્લબને લખો. દરેક સંદેશ વંચાય છે.'],
  app_str_email_address_hint: ['ई-मेल पता', 'ઈ-મેલ સરનામું'],
  app_str_invalid_email_address: ['ई-मेल पता सही नहीं है', 'ઈ-મેલ સરનામું સાચું નથી'],
  app_str_empty_description: ['विवरण लिखना ज़रूरी है', 'વર્ણન લખવું જરૂરી છે'],
  app_str_contact_us_done: [
    'संपर्क करने के लिए धन्यवाद! हम जल्द ही आपसे बात करेंगे।',
    'અમારો સંપર્ક કરવા બદલ આભાર! અમે જલદી તમારો સંપર્ક કરીશું.',
  ],
};
