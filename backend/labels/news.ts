import type { Labels } from '.';

export const labels: Labels = {
  // Lists
  app_str_discover_news: ['Discover News', 'समाचार खोजें'],
  app_str_saved: ['Saved', 'सेव किए हुए'],
  app_str_drafts: ['Drafts', 'ड्राफ़्ट'],
  app_str_saved_news: ['Saved News', 'सेव किए समाचार'],
  app_str_featur_news: ['Featured News', 'ख़ास समाचार'],
  app_str_for_you: ['For You', 'आपके लिए'],
  app_str_seen: ['seen', 'बार देखा गया'],
  app_str_write_news: ['Write News', 'समाचार लिखें'],
  app_str_request_news_author: ['Request For News Author', 'समाचार लेखक बनने का अनुरोध'],
  app_str_cancel_news_author: ['Cancel News Author Request', 'लेखक बनने का अनुरोध वापस लें'],

  // Articles and their authors
  app_str_previous_article: ['Previous Article', 'पिछला लेख'],
  app_str_next_article: ['Next Article', 'अगला लेख'],
  app_str_related_news: ['Related News', 'मिलते-जुलते समाचार'],
  app_str_author_details: ['Author Details', 'लेखक का परिचय'],
  app_str_see_user_profile: ['Click here to see user profile', 'प्रोफ़ाइल देखने के लिए यहाँ दबाएँ'],
  app_str_news_written_by: ['News written by', 'समाचार के लेखक:'],

  // Comments
  app_str_add_comment: ['Add a comment..', 'टिप्पणी जोड़ें..'],
  app_str_view_all_comments: ['View all comments', 'सभी टिप्पणियाँ देखें'],
  app_str_reply: ['Reply', 'जवाब दें'],
  app_str_write_comment_here: ['Write your comment here', 'अपनी टिप्पणी यहाँ लिखें'],

  // Interests
  app_str_what_you_are_interested_in: ['What are you interested in?', 'आपकी रुचि किसमें है?'],
  app_str_news_interest_suggestion: [
    'Select some categories and locations you are interested in to help personalize your news experience',
    'अपनी पसंद की श्रेणियाँ और जगहें चुनें, ताकि आपको आपके काम के समाचार मिलें',
  ],
  app_str_add_more: ['Add More', 'और जोड़ें'],
  app_str_add_locations: ['Add locations', 'जगहें जोड़ें'],
  app_str_select_locations: ['Select Locations', 'जगहें चुनें'],
  app_str_all_in: ['All in', 'पूरा'],

  // Writing
  app_str_save_as_draft: ['Save as draft', 'ड्राफ़्ट में रखें'],
  app_str_publish: ['Publish', 'प्रकाशित करें'],
  app_str_create_news_from_drafts: ['Create news from Drafts', 'ड्राफ़्ट से समाचार बनाएँ'],
  app_str_news_headline: ['News Headline', 'समाचार का शीर्षक'],
  app_str_news_headline_required: ['News headline is required', 'समाचार का शीर्षक ज़रूरी है'],
  app_str_your_text_here: ['Your text here', 'अपना लेख यहाँ लिखें'],
  app_str_enter_news_desc: ['Please enter news description', 'कृपया समाचार लिखें'],
  app_str_feature_image: ['Feature Image', 'मुख्य तस्वीर'],
  app_str_select_image: ['Please select image', 'कृपया तस्वीर चुनें'],
  app_str_news_category: ['News Category', 'समाचार की श्रेणी'],
  app_str_comment_allowed: ['Comment Allowed?', 'टिप्पणी की अनुमति है?'],
  app_str_comment_allow_desc: [
    'If you enable it, viewers will be able to make comments on this news, otherwise they can not comment.',
    'इसे चालू करने पर पाठक इस समाचार पर टिप्पणी कर सकेंगे, नहीं तो वे टिप्पणी नहीं कर सकते।',
  ],
  app_str_selected_location: ['Selected Locations', 'चुनी हुई जगहें'],
  app_str_news_place_missing: ['Please select location', 'कृपया जगह चुनें'],
  app_str_featured_news: ['Featured News?', 'ख़ास समाचार है?'],
};
