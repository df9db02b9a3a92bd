/*
 * Holds the words for buying, selling and offering services among members: the lists of ads with
 * their sorting and search, a short guide, a single ad, and the form that creates or changes one.
 * Several hints are for a list with nothing in it, and the right one depends on whose list it is:
 * everybody's, the reader's own, another member's, or the ads the reader showed interest in. A
 * search without results has its own hint, which suggests other words or a wider filter. No text
 * has a placeholder, so labelsIn hands them out word for word.
 */
import type { Labels } from '.';

/**
 * Each heading of the guide pairs with its explanation by key: app_str_help_price goes with
 * app_str_help_price_text, and likewise for picture, meet and sell. app_str_ad_title_empty quotes
 * the wording of app_str_title as a plain copy, so a new name for that field has to be entered in
 * both. The 9 in app_str_upload_business_image_warning is wording too: it limits nothing itself
 * and has to agree with what the form accepts. A new ad and a changed one get different messages:
 * app_str_ad_saved says that the ad is under review, app_str_ad_updated doesn't.
 */
export const labels: Labels = {
  // Lists
  app_str_marketplace: ['Marketplace', 'बाज़ार'],
  app_str_marketplace_my_ad: ['My ads', 'मेरे विज्ञापन'],
  app_str_sort_by_relevance: ['Relevance', 'प्रासंगिकता'],
  app_str_sort_by_popular: ['Popular', 'लोकप्रिय'],
  app_str_sort_by_near_me: ['Near me', 'मेरे पास'],
  app_str_sort_by_a_to_z: ['A-Z', 'A-Z'],
  app_str_sort_by_z_to_a: ['Z-A', 'Z-A'],
  app_str_location_for_ads: [
    'Please turn on your location to see the ads near you',
    'अपने पास के विज्ञापन देखने के लिए लोकेशन चालू करें',
  ],
  app_str_title_filter: ['Filter', 'फ़िल्टर'],
  app_str_marketplace_search_here: ['Search here', 'यहाँ खोजें'],
  app_str_marketplace_add_ads_type: ['Select type', 'प्रकार चुनें'],
  app_str_apply: ['Apply', 'लागू करें'],
  app_str_ads_found: ['Search Results', 'खोज के नतीजे'],
  app_str_ad_approved: ['Approved', 'स्वीकृत'],
  app_str_ad_pending: ['Pending', 'जाँच बाक़ी'],
  app_str_ads_appear_here: ["When you share ads, they'll appear here", 'आप जो विज्ञापन देंगे, वे यहाँ दिखेंगे'],
  app_str_ads_hint: ['What members buy, sell or offer appears here', 'सदस्य जो ख़रीदते, बेचते या देते हैं, वह यहाँ दिखेगा'],
  app_str_ads_of_interest_hint: [
    'Ads that you show interest in appear here',
    'जिन विज्ञापनों में आप रुचि दिखाएँगे, वे यहाँ दिखेंगे',
  ],
  app_str_ads_filter_hint: ['Try other words, or a wider filter', 'दूसरे शब्द लिखें या फ़िल्टर कम करें'],
  app_str_no_ads_available: ['No Ads Available', 'कोई विज्ञापन नहीं है'],
  app_str_ads_of_member_hint: [
    'What this member buys, sells or offers appears here',
    'यह सदस्य जो ख़रीदेगा, बेचेगा या देगा, वह यहाँ दिखेगा',
  ],

  // Help
  app_str_help: ['Help', 'मदद'],
  app_str_help_picture: ['Take a Picture', 'तस्वीर लें'],
  app_str_help_picture_text: [
    'Simply take the picture, or select from gallery and upload the images',
    'बस तस्वीर खींचें, या गैलरी से चुनकर अपलोड करें',
  ],
  app_str_help_meet: ['Meet Buyer', 'ख़रीदार से मिलें'],
  app_str_help_meet_text: [
    'Chat with buyer or directly contact the buyer and meet him/her',
    'ख़रीदार से चैट करें या सीधे संपर्क करके मिलें',
  ],
  app_str_help_price: ['Price it', 'दाम बताएँ'],
  app_str_help_price_text: [
    'Quote the price for the item you are willing to buy/sell.',
    'जो चीज़ आप ख़रीदना या बेचना चाहते हैं, उसका दाम बताएँ।',
  ],
  app_str_help_sell: ['Sell it', 'बेच दें'],
  app_str_help_sell_text: [
    "Discuss with the buyer and get the item sold. It's that simple",
    'ख़रीदार से बात करें और चीज़ बेच दें। बस इतना ही',
  ],

  // One ad
  app_str_show_interest: ['Show interest', 'रुचि दिखाएँ'],
  app_str_show_discussion: ['SHOW DISCUSSION', 'बातचीत देखें'],
  app_str_already_shown_interest: ['Already shown interest.', 'आप रुचि दिखा चुके हैं।'],
  app_str_empty_msg_error: ['Please enter message', 'कृपया संदेश लिखें'],
  app_str_ad_enquiry_sent: ['Ad enquiry has been sent successfully', 'विज्ञापन के बारे में आपका संदेश भेज दिया गया है'],
  app_str_marketplace_add_ads_price: ['Price', 'दाम'],
  app_str_not_available: ['Not available', 'उपलब्ध नहीं'],
  app_str_ad_owner: ['Owner', 'मालिक'],
  app_str_close_ad: ['Close ad', 'विज्ञापन बंद करें'],
  app_str_delete_ad_alert: ['Are you sure you want to delete this ad?', 'क्या आप वाक़ई यह विज्ञापन हटाना चाहते हैं?'],

  // The form
  app_str_marketplace_add_ads: ['New ad', 'नया विज्ञापन'],
  app_str_marketplace_edit_ads: ['Edit ad', 'विज्ञापन बदलें'],
  app_str_what_do_you_want_to_do: ['WHAT DO YOU WANT TO DO?', 'आप क्या करना चाहते हैं?'],
  app_str_marketplace_buy: ['Buy', 'ख़रीदना'],
  app_str_marketplace_sell: ['Sell', 'बेचना'],
  app_str_marketplace_service: ['Service', 'सेवा'],
  app_str_marketplace_example: ['Example', 'उदाहरण'],
  app_str_marketplace_select_type_sell_example: [
    'Teak table, seats six, well kept',
    'सागौन की मेज़, छह लोगों के लिए, अच्छी हालत में',
  ],
  app_str_marketplace_select_type_service_example: ['Bicycle repair at your door', 'आपके दरवाज़े पर साइकिल की मरम्मत'],
  app_str_title: ['Title', 'शीर्षक'],
  app_str_ad_type: ['Type', 'प्रकार'],
  app_str_select_parent_category: ['Select Parent Category', 'मुख्य श्रेणी चुनें'],
  app_str_marketplace_select_city: ['Select City', 'शहर चुनें'],
  app_str_upload_business_image_warning: ['At most 9 pictures', 'ज़्यादा से ज़्यादा 9 तस्वीरें'],
  app_str_marketplace_upload_video: ['Videos', 'वीडियो'],
  app_str_marketplace_uplod_youtube_video_url: ['Address of the video', 'वीडियो का पता'],
  app_str_enter_video_url: ['Enter video url', 'वीडियो का लिंक लिखें'],
  app_str_enter_valid_url: ['Please enter a valid url', 'कृपया सही लिंक लिखें'],
  app_str_ad_title_empty: ["'Title' field cannot be empty", '‘शीर्षक’ ख़ाली नहीं हो सकता'],
  app_str_ad_description_empty: ["'Description' field cannot be empty", '‘विवरण’ ख़ाली नहीं हो सकता'],
  app_str_ad_saved: [
    "Advertisement saved successfully. It's under review.",
    'विज्ञापन सेव हो गया। इसकी जाँच की जा रही है।',
  ],
  app_str_ad_updated: ['Advertisement updated successfully', 'विज्ञापन बदल दिया गया है'],
};
