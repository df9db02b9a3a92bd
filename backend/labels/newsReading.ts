/*
 * Words around reading news: saving an article, the state of an unpublished one, and what to say
 * where a list is still empty.
 */
import type { Labels } from '.';

/**
 * app_str_news_is_draft and app_str_news_waits both say that nobody else sees the article yet, but
 * the first waits for its author to publish it and the second for the club's approval.
 */
export const labels: Labels = {
  app_str_attached_picture: ['साथ की तस्वीर', ''],
  app_str_save_article: ['लेख सेव करें', ''],
  app_str_unsave_article: ['सेव किए लेखों से हटाएँ', ''],
  app_str_news_is_draft: ['यह ड्राफ़्ट है। प्रकाशित करने तक इसे सिर्फ़ आप देख सकते हैं।', ''],
  app_str_news_waits: ['यह लेख क्लब की मंज़ूरी के इंतज़ार में है। तब तक इसे सिर्फ़ आप देख सकते हैं।', ''],

  // Where there is nothing yet
  app_str_no_news: ['क्लब के समाचार यहाँ दिखेंगे', ''],
  app_str_no_breaking_news: ['ताज़ा ख़बरें यहाँ दिखेंगी', ''],
  app_str_no_news_of_kind: ['इस श्रेणी के समाचार यहाँ दिखेंगे', ''],
  app_str_no_saved_news: ['जो लेख आप सेव करेंगे, वे यहाँ दिखेंगे', ''],
  app_str_no_drafts: ['आपके अप्रकाशित लेख यहाँ दिखेंगे', ''],
  app_str_no_news_by_author: ['इस लेखक के लेख यहाँ दिखेंगे', ''],
  app_str_no_comments: ['सबसे पहले आप कुछ कहें', ''],
  app_str_news_search_hint: ['शीर्षक का कोई शब्द लिखें', ''],
  app_str_news_not_found: ['शीर्षक का कोई और शब्द आज़माएँ', ''],
};
