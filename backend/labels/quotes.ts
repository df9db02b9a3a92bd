import type { Labels } from '.';

export const labels: Labels = {
  // The editor
  app_str_write_quote: ['Write Your Quote', 'अपना कोट लिखें'],
  app_str_btn_photo: ['Photo', 'फ़ोटो'],
  app_str_btn_text: ['Text', 'टेक्स्ट'],
  app_str_add_your_text: ['Add Your Text Here', 'अपना टेक्स्ट यहाँ लिखें'],
  app_str_most_texts: ['You can add maximum 3 input text inputs only', 'आप ज़्यादा से ज़्यादा 3 टेक्स्ट और जोड़ सकते हैं'],
  app_str_move: ['Move', 'खिसकाएँ'],
  app_str_profile_photo: ['Your photo', 'आपकी फ़ोटो'],
  app_str_template_missing: ['The template could not be loaded.', 'टेम्पलेट लोड नहीं हो सका।'],

  // Styles of a text
  app_str_style: ['Style', 'स्टाइल'],
  app_str_sample: ['Sample', 'Sample'],
  app_str_colour_white: ['White', 'सफ़ेद'],
  app_str_colour_black: ['Black', 'काला'],
  app_str_colour_grey: ['Grey', 'स्लेटी'],
  app_str_colour_yellow: ['Yellow', 'पीला'],
  app_str_colour_orange: ['Orange', 'नारंगी'],
  app_str_colour_red: ['Red', 'लाल'],
  app_str_colour_pink: ['Pink', 'गुलाबी'],
  app_str_colour_purple: ['Purple', 'बैंगनी'],
  app_str_colour_blue: ['Blue', 'नीला'],
  app_str_colour_light_blue: ['Light blue', 'हल्का नीला'],
  app_str_colour_green: ['Green', 'हरा'],
  app_str_colour_brown: ['Brown', 'भूरा'],

  // Templates
  app_str_wallpaper: ['Wallpaper', 'वॉलपेपर'],
  app_str_template: ['Template', 'टेम्पलेट'],
  app_str_templates: ['Templates', 'टेम्पलेट'],
  app_str_no_templates_yet: ['Pictures for your quotes appear here', 'आपके कोट के लिए तस्वीरें यहाँ दिखेंगी'],
  app_str_trending: ['Trending', 'लोकप्रिय'],

  // The finished picture
  app_str_preview_quote: ['Preview Quote', 'कोट का पूर्वावलोकन'],
  app_str_quote: ['Quote', 'कोट'],
  app_str_add_your_share_contents: ['Add Your Share Contents', 'साथ में कुछ लिखें'],
  share_as_post: ['Share as Post', 'पोस्ट के रूप में साझा करें'],
};
