import type { Labels } from '.';

export const labels: Labels = {
  // The editor
  app_str_write_quote: ['अपना सुविचार लिखें', 'તમારો સુવિચાર લખો'],
  app_str_btn_photo: ['तस्वीर', 'ફોટો'],
  app_str_btn_text: ['टेक्स्ट', 'લખાણ'],
  app_str_add_your_text: ['अपना टेक्स्ट यहाँ लिखें', 'તમારું લખાણ અહીં લખો'],
  app_str_most_texts: ['आप ज़्यादा से ज़्यादा 3 टेक्स्ट और जोड़ सकते हैं', 'તમે વધુમાં વધુ 3 લખાણ ઉમેરી શકો છો'],
  app_str_move: ['खिसकाएँ', 'ખસેડો'],
  app_str_profile_photo: ['आपकी तस्वीर', 'તમારો ફોટો'],
  app_str_template_missing: ['टेम्पलेट लोड नहीं हो सका।', 'ટેમ્પ્લેટ લોડ થઈ શક્યું નહીં.'],

  // Styles of a text
  app_str_style: ['स्टाइल', 'સ્ટાઇલ'],
  app_str_sample: ['Sample', 'Sample'],
  app_str_colour_white: ['सफ़ेद', 'સફેદ'],
  app_str_colour_black: ['काला', 'કાળો'],
  app_str_colour_grey: ['स्लेटी', 'રાખોડી'],
  app_str_colour_yellow: ['पीला', 'પીળો'],
  app_str_colour_orange: ['नारंगी', 'નારંગી'],
  app_str_colour_red: ['लाल', 'લાલ'],
  app_str_colour_pink: ['गुलाबी', 'ગુલાબી'],
  app_str_colour_purple: ['बैंगनी', 'જાંબલી'],
  app_str_colour_blue: ['नीला', 'વાદળી'],
  app_str_colour_light_blue: ['हल्का नीला', 'આછો વાદળી'],
  app_str_colour_green: ['हरा', 'લીલો'],
  app_str_colour_brown: ['भूरा', 'કથ્થઈ'],

  // Templates
  app_str_wallpaper: ['वॉलपेपर', 'વૉલપેપર'],
  app_str_template: ['टेम्पलेट', 'ટેમ્પ્લેટ'],
  app_str_templates: ['टेम्पलेट', 'ટેમ્પ્લેટ'],
  app_str_no_templates_yet: ['आपके सुविचार के लिए तस्वीरें यहाँ दिखेंगी', 'તમારા સુવિચાર માટેના ફોટો અહીં દેખાશે'],
  app_str_trending: ['लोकप्रिय', 'લોકપ્રિય'],

  // The finished picture
  app_str_preview_quote: ['सुविचार देखें', 'સુવિચાર જુઓ'],
  app_str_quote: ['सुविचार', 'સુવિચાર'],
  app_str_add_your_share_contents: ['साथ में कुछ लिखें', 'સાથે કંઈક લખો'],
  share_as_post: ['पोस्ट के रूप में साझा करें', 'પોસ્ટ તરીકે શેર કરો', 'Share as Post'],
};
