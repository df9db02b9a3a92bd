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
};
