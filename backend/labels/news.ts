/*
 * Gives the news area its Hindi and Gujarati words, from the lists and an article's surroundings
 * to comments, the reader's interests and the form for writing. No entry has a third text, so
 * labelsIn('en') returns nothing from here and the app's English stays in use. The regional
 * language "zv" shares index 0 with Hindi, so a change to a first text shows in both.
 */
import type { Labels } from '.';

/**
 * Similar keys are not interchangeable. app_str_featur_news is a heading, "special news", while
 * app_str_featured_news asks whether an article is one. app_str_saved agrees in gender with the
 * word for news in both languages, so it would be wrong beside many other nouns. app_str_seen
 * begins with the word for "times" and needs a count in front of it, whereas app_str_reply_to and
 * app_str_news_written_by end in a colon and need a name after it. app_str_all_in means "whole"
 * rather than a literal "all in".
 */
export const labels: Labels = {
  // Lists
  app_str_discover_news: ['ख़बरें', 'સમાચાર'],
  app_str_saved: ['सहेजी हुई', 'સાચવેલા'],
  app_str_drafts: ['ड्राफ़्ट', 'ડ્રાફ્ટ'],
  app_str_saved_news: ['सहेजी हुई ख़बरें', 'સાચવેલા સમાચાર'],
  app_str_featur_news: ['ख़ास ख़बरें', 'ખાસ સમાચાર'],
  app_str_for_you: ['आपके लिए', 'તમારા માટે'],
  app_str_seen: ['बार देखी गई', 'વાર જોવાયા'],
  app_str_write_news: ['ख़बर लिखें', 'સમાચાર લખો'],
  app_str_request_news_author: ['ख़बरें लिखने का अनुरोध', 'સમાચાર લેખક બનવાની વિનંતી'],
  app_str_cancel_news_author: ['लेखक बनने का अनुरोध वापस लें', 'લેખક બનવાની વિનંતી રદ કરો'],

  // Articles and their authors
  app_str_previous_article: ['पिछला लेख', 'અગાઉનો લેખ'],
  app_str_next_article: ['अगला लेख', 'પછીનો લેખ'],
  app_str_related_news: ['मिलती-जुलती ख़बरें', 'આને લગતા સમાચાર'],
  app_str_author_details: ['लेखक का परिचय', 'લેખકનો પરિચય'],
  app_str_see_user_profile: ['प्रोफ़ाइल देखने के लिए यहाँ दबाएँ', 'પ્રોફાઇલ જોવા અહીં દબાવો'],
  app_str_news_written_by: ['ख़बरों के लेखक:', 'સમાચાર લખનાર:'],

  // Comments
  app_str_add_comment: ['टिप्पणी जोड़ें..', 'ટિપ્પણી ઉમેરો..'],
  app_str_view_all_comments: ['सभी टिप्पणियाँ देखें', 'બધી ટિપ્પણીઓ જુઓ'],
  app_str_reply: ['जवाब दें', 'જવાબ આપો'],
  app_str_reply_to: ['इन्हें जवाब:', 'આમને જવાબ:'],
  app_str_write_comment_here: ['अपनी टिप्पणी यहाँ लिखें', 'તમારી ટિપ્પણી અહીં લખો'],

  // Interests
  app_str_what_you_are_interested_in: ['आपकी रुचि किसमें है?', 'તમને શેમાં રસ છે?'],
  app_str_news_interest_suggestion: [
    'अपनी पसंद की श्रेणियाँ और जगहें चुनें, ताकि आपको आपके काम की ख़बरें मिलें',
    'તમારી પસંદની શ્રેણીઓ અને સ્થળો પસંદ કરો, જેથી તમને કામના સમાચાર મળે',
  ],
  app_str_add_more: ['और जोड़ें', 'વધુ ઉમેરો'],
  app_str_add_locations: ['जगहें जोड़ें', 'સ્થળો ઉમેરો'],
  app_str_select_locations: ['जगहें चुनें', 'સ્થળો પસંદ કરો'],
  app_str_all_in: ['पूरा', 'આખું'],

  // Writing
  app_str_save_as_draft: ['ड्राफ़्ट में रखें', 'ડ્રાફ્ટમાં રાખો'],
  app_str_publish: ['प्रकाशित करें', 'પ્રકાશિત કરો'],
  app_str_create_news_from_drafts: ['ड्राफ़्ट से ख़बर बनाएँ', 'ડ્રાફ્ટમાંથી સમાચાર બનાવો'],
  app_str_news_headline: ['ख़बर का शीर्षक', 'સમાચારનું શીર્ષક'],
  app_str_news_headline_required: ['ख़बर का शीर्षक ज़रूरी है', 'સમાચારનું શીર્ષક જરૂરી છે'],
  app_str_your_text_here: ['अपना लेख यहाँ लिखें', 'તમારો લેખ અહીં લખો'],
  app_str_enter_news_desc: ['कृपया ख़बर लिखें', 'કૃપા કરીને સમાચાર લખો'],
  app_str_feature_image: ['मुख्य तस्वीर', 'મુખ્ય ફોટો'],
  app_str_select_image: ['कृपया तस्वीर चुनें', 'કૃપા કરીને ફોટો પસંદ કરો'],
  app_str_news_category: ['ख़बर की श्रेणी', 'સમાચારની શ્રેણી'],
  app_str_comment_allowed: ['टिप्पणी की अनुमति है?', 'ટિપ્પણીની છૂટ છે?'],
  app_str_comment_allow_desc: [
    'इसे चालू करने पर पाठक इस ख़बर पर टिप्पणी कर सकेंगे, नहीं तो नहीं।',
    'આ ચાલુ કરવાથી વાચકો આ સમાચાર પર ટિપ્પણી કરી શકશે, નહીં તો નહીં.',
  ],
  app_str_selected_location: ['चुनी हुई जगहें', 'પસંદ કરેલાં સ્થળો'],
  app_str_news_place_missing: ['कृपया जगह चुनें', 'કૃપા કરીને સ્થળ પસંદ કરો'],
  app_str_featured_news: ['ख़ास ख़बर है?', 'ખાસ સમાચાર છે?'],
};
