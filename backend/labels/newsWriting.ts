/*
 * Serves the writing of news: two notices on what happens to an article after it is sent or put
 * back to draft, and the names of the editor's buttons and menus. The notices bring their own
 * English, which replaces the app's; for the editor's names labelsIn('en') returns nothing.
 */
import type { Labels } from '.';

/**
 * app_str_editor_default serves as a neutral word, "normal", and names no particular font or size.
 * The alignment choices are bare directions, such as "left", and make sense under
 * app_str_editor_align, whose text says what is being placed. A third text added to any entry
 * would take over from the app's English one.
 */
export const labels: Labels = {
  app_str_is_breaking_news: ['ताज़ा ख़बर है?', 'તાજા સમાચાર છે?'],
  app_str_news_publish_soon: [
    'एडमिन की मंज़ूरी के बाद आपकी ख़बर जल्द प्रकाशित होगी और आपको सूचना भी मिलेगी।',
    'ઍડમિનની મંજૂરી પછી તમારા સમાચાર જલદી પ્રકાશિત થશે અને તમને સૂચના પણ મળશે.',
    'Your news will publish soon after approval from admin and you will get notification as well.',
  ],
  app_str_news_back_to_draft: [
    'जब तक यह लेख ड्राफ़्ट है, सदस्य इसे नहीं देख पाएँगे।',
    'આ લેખ ડ્રાફ્ટ હશે ત્યાં સુધી સભ્યો તેને જોઈ શકશે નહીં.',
    'Members can’t see this article while it is a draft.',
  ],

  // Buttons and menus of the editor
  app_str_editor_formats: ['शैली', 'શૈલી'],
  app_str_editor_paragraph: ['अनुच्छेद', 'ફકરો'],
  app_str_editor_quote: ['उद्धरण', 'અવતરણ'],
  app_str_editor_heading: ['शीर्षक', 'મથાળું'],
  app_str_editor_font: ['फ़ॉन्ट', 'ફૉન્ટ'],
  app_str_editor_default: ['सामान्य', 'સામાન્ય'],
  app_str_editor_size: ['आकार', 'કદ'],
  app_str_editor_bold: ['मोटा', 'ઘાટા અક્ષર'],
  app_str_editor_italic: ['तिरछा', 'ત્રાંસા અક્ષર'],
  app_str_editor_underline: ['रेखांकित', 'નીચે લીટી'],
  app_str_editor_strike: ['कटा हुआ', 'વચ્ચે લીટી'],
  app_str_editor_superscript: ['ऊपर लिखा', 'ઉપર લખેલું'],
  app_str_editor_subscript: ['नीचे लिखा', 'નીચે લખેલું'],
  app_str_editor_text_colour: ['अक्षरों का रंग', 'અક્ષરોનો રંગ'],
  app_str_editor_highlight: ['पीछे का रंग', 'પાછળનો રંગ'],
  app_str_editor_bullets: ['बिंदुओं की सूची', 'ટપકાંવાળી યાદી'],
  app_str_editor_numbers: ['अंकों की सूची', 'નંબરવાળી યાદી'],
  app_str_editor_align: ['पंक्तियों की जगह', 'લીટીઓની ગોઠવણ'],
  app_str_editor_align_left: ['बाएँ', 'ડાબે'],
  app_str_editor_align_centre: ['बीच में', 'વચ્ચે'],
  app_str_editor_align_right: ['दाएँ', 'જમણે'],
  app_str_editor_align_justify: ['दोनों ओर', 'બંને બાજુ'],
  app_str_editor_indent: ['अंदर खिसकाएँ', 'અંદર ખસેડો'],
  app_str_editor_outdent: ['बाहर खिसकाएँ', 'બહાર ખસેડો'],
  app_str_editor_more: ['विकल्प', 'વિકલ્પો'],
  app_str_editor_link: ['लिंक', 'લિંક'],
  app_str_editor_picture: ['तस्वीर', 'ફોટો'],
};
