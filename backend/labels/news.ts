import type { Labels } from '.';

export const labels: Labels = {
  // Lists
  app_str_discover_news: ['समाचार खोजें', ''],
  app_str_saved: ['सेव किए हुए', ''],
  app_str_drafts: ['ड्राफ़्ट', ''],
  app_str_saved_news: ['सेव किए समाचार', ''],
  app_str_featur_news: ['ख़ास समाचार', ''],
  app_str_for_you: ['आपके लिए', ''],
  app_str_seen: ['बार देखा गया', ''],
  app_str_write_news: ['समाचार लिखें', ''],
  app_str_request_news_author: ['समाचार लेखक बनने का अनुरोध', ''],
  app_str_cancel_news_author: ['लेखक बनने का अनुरोध वापस लें', ''],

  // Articles and their authors
  app_str_previous_article: ['पिछला लेख', ''],
  app_str_next_article: ['अगला लेख', ''],
  app_str_related_news: ['मिलते-जुलते समाचार', ''],
  app_str_author_details: ['लेखक का परिचय', ''],
  app_str_see_user_profile: ['प्रोफ़ाइल देखने के लिए यहाँ दबाएँ', ''],
  app_str_news_written_by: ['समाचार के लेखक:', ''],

  // Comments
  app_str_add_comment: ['टिप्पणी जोड़ें..', ''],
  app_str_view_all_comments: ['सभी टिप्पणियाँ देखें', ''],
  app_str_reply: ['जवाब दें', ''],
  app_str_reply_to: ['जवाब किसे:', ''],
  app_str_write_comment_here: ['अपनी टिप्पणी यहाँ लिखें', ''],

  // Interests
  app_str_what_you_are_interested_in: ['आपकी रुचि किसमें है?', ''],
  app_str_news_interest_suggestion: ['अपनी पसंद की श्रेणियाँ और जगहें चुनें, ताकि आपको आपके काम के समाचार मिलें', ''],
  app_str_add_more: ['और जोड़ें', ''],
  app_str_add_locations: ['जगहें जोड़ें', ''],
  app_str_select_locations: ['जगहें चुनें', ''],
  app_str_all_in: ['पूरा', ''],

  // Writing
  app_str_save_as_draft: ['ड्राफ़्ट में रखें', ''],
  app_str_publish: ['प्रकाशित करें', ''],
  app_str_create_news_from_drafts: ['ड्राफ़्ट से समाचार बनाएँ', ''],
  app_str_news_headline: ['समाचार का शीर्षक', ''],
  app_str_news_headline_required: ['समाचार का शीर्षक ज़रूरी है', ''],
  app_str_your_text_here: ['अपना लेख यहाँ लिखें', ''],
  app_str_enter_news_desc: ['कृपया समाचार लिखें', ''],
  app_str_feature_image: ['मुख्य तस्वीर', ''],
  app_str_select_image: ['कृपया तस्वीर चुनें', ''],
  app_str_news_category: ['समाचार की श्रेणी', ''],
  app_str_comment_allowed: ['टिप्पणी की अनुमति है?', ''],
  app_str_comment_allow_desc: ['इसे चालू करने पर पाठक इस समाचार पर टिप्पणी कर सकेंगे, नहीं तो वे टिप्पणी नहीं कर सकते।', ''],
  app_str_selected_location: ['चुनी हुई जगहें', ''],
  app_str_news_place_missing: ['कृपया जगह चुनें', ''],
  app_str_featured_news: ['ख़ास समाचार है?', ''],
};
