import type { Labels } from '.';

export const labels: Labels = {
  app_str_is_breaking_news: ['Breaking News?', 'ताज़ा ख़बर है?'],
  app_str_news_publish_soon: [
    'Your news will publish soon after approval from admin and you will get notification as well.',
    'एडमिन की मंज़ूरी के बाद आपका समाचार जल्द प्रकाशित होगा और आपको सूचना भी मिलेगी।',
  ],
  app_str_news_back_to_draft: [
    'Members can’t see this article while it is a draft.',
    'जब तक यह समाचार ड्राफ़्ट है, सदस्य इसे नहीं देख पाएँगे।',
  ],

  // Buttons and menus of the editor
  app_str_editor_formats: ['Style', 'शैली'],
  app_str_editor_paragraph: ['Paragraph', 'अनुच्छेद'],
  app_str_editor_quote: ['Quote', 'उद्धरण'],
  app_str_editor_heading: ['Heading', 'शीर्षक'],
  app_str_editor_font: ['Font', 'फ़ॉन्ट'],
  app_str_editor_default: ['Default', 'सामान्य'],
  app_str_editor_size: ['Size', 'आकार'],
  app_str_editor_bold: ['Bold', 'मोटा'],
  app_str_editor_italic: ['Italic', 'तिरछा'],
  app_str_editor_underline: ['Underline', 'रेखांकित'],
  app_str_editor_strike: ['Strike through', 'कटा हुआ'],
  app_str_editor_superscript: ['Superscript', 'ऊपर लिखा'],
  app_str_editor_subscript: ['Subscript', 'नीचे लिखा'],
  app_str_editor_text_colour: ['Text colour', 'अक्षरों का रंग'],
  app_str_editor_highlight: ['Highlight colour', 'पीछे का रंग'],
  app_str_editor_bullets: ['Bulleted list', 'बिंदुओं की सूची'],
  app_str_editor_numbers: ['Numbered list', 'अंकों की सूची'],
  app_str_editor_align: ['Align', 'पंक्तियाँ कहाँ'],
  app_str_editor_align_left: ['Left', 'बाएँ'],
  app_str_editor_align_centre: ['Centre', 'बीच में'],
  app_str_editor_align_right: ['Right', 'दाएँ'],
  app_str_editor_align_justify: ['Justify', 'दोनों ओर'],
  app_str_editor_indent: ['Increase indent', 'अंदर खिसकाएँ'],
  app_str_editor_outdent: ['Decrease indent', 'बाहर खिसकाएँ'],
  app_str_editor_more: ['Choices', 'विकल्प'],
  app_str_editor_link: ['Link', 'लिंक'],
  app_str_editor_picture: ['Picture', 'तस्वीर'],
};
