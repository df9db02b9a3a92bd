import type { Labels } from '.';

export const labels: Labels = {
  app_str_attached_picture: ['Attached picture', 'साथ की तस्वीर'],
  app_str_save_article: ['Save article', 'लेख सेव करें'],
  app_str_unsave_article: ['Remove from saved articles', 'सेव किए लेखों से हटाएँ'],
  app_str_news_is_draft: [
    'This is a draft. Only you can see it until you publish it.',
    'यह ड्राफ़्ट है। प्रकाशित करने तक इसे सिर्फ़ आप देख सकते हैं।',
  ],
  app_str_news_waits: [
    'This article waits for the club’s approval. Until then only you can see it.',
    'यह लेख क्लब की मंज़ूरी के इंतज़ार में है। तब तक इसे सिर्फ़ आप देख सकते हैं।',
  ],

  // Where there is nothing yet
  app_str_no_news: ['The club’s news appear here', 'क्लब के समाचार यहाँ दिखेंगे'],
  app_str_no_breaking_news: ['Breaking news appear here', 'ताज़ा ख़बरें यहाँ दिखेंगी'],
  app_str_no_news_of_kind: ['News of this kind appear here', 'इस श्रेणी के समाचार यहाँ दिखेंगे'],
  app_str_no_saved_news: ['Articles that you save appear here', 'जो लेख आप सेव करेंगे, वे यहाँ दिखेंगे'],
  app_str_no_drafts: ['Articles that you haven’t published yet appear here', 'आपके अप्रकाशित लेख यहाँ दिखेंगे'],
  app_str_no_news_by_author: ['What this author publishes appears here', 'इस लेखक के लेख यहाँ दिखेंगे'],
  app_str_no_comments: ['Be the first to say something', 'सबसे पहले आप कुछ कहें'],
  app_str_news_search_hint: ['Type a word from the headline', 'शीर्षक का कोई शब्द लिखें'],
  app_str_news_not_found: ['Try another word from the headline', 'शीर्षक का कोई और शब्द आज़माएँ'],
};
