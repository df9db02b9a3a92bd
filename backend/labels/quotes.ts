import type { Labels } from '.';

export const labels: Labels = {
  // The editor
  app_str_write_quote: ['अपना सुविचार लिखें', ''],
  app_str_btn_photo: ['फ़ोटो', ''],
  app_str_btn_text: ['टेक्स्ट', ''],
  app_str_add_your_text: ['अपना टेक्स्ट यहाँ लिखें', ''],
  app_str_most_texts: ['आप ज़्यादा से ज़्यादा 3 टेक्स्ट और जोड़ सकते हैं', ''],
  app_str_move: ['खिसकाएँ', ''],
  app_str_profile_photo: ['आपकी फ़ोटो', ''],
  app_str_template_missing: ['टेम्पलेट लोड नहीं हो सका।', ''],

  // Styles of a text
  app_str_style: ['स्टाइल', ''],
  app_str_sample: ['Sample', ''],
  app_str_colour_white: ['सफ़ेद', ''],
  app_str_colour_black: ['काला', ''],
  app_str_colour_grey: ['स्लेटी', ''],
  app_str_colour_yellow: ['पीला', ''],
  app_str_colour_orange: ['नारंगी', ''],
  app_str_colour_red: ['लाल', ''],
  app_str_colour_pink: ['गुलाबी', ''],
  app_str_colour_purple: ['बैंगनी', ''],
  app_str_colour_blue: ['नीला', ''],
  app_str_colour_light_blue: ['हल्का नीला', ''],
  app_str_colour_green: ['हरा', ''],
  app_str_colour_brown: ['भूरा', ''],

  // Templates
  app_str_wallpaper: ['वॉलपेपर', ''],
  app_str_template: ['टेम्पलेट', ''],
  app_str_templates: ['टेम्पलेट', ''],
  app_str_no_templates_yet: ['आपके सुविचार के लिए तस्वीरें यहाँ दिखेंगी', ''],
  app_str_trending: ['लोकप्रिय', ''],

  // The finished picture
  app_str_preview_quote: ['सुविचार का पूर्वावलोकन', ''],
  app_str_quote: ['सुविचार', ''],
  app_str_add_your_share_contents: ['साथ में कुछ लिखें', ''],
  share_as_post: ['पोस्ट के रूप में साझा करें', '', 'Share as Post'],
};
