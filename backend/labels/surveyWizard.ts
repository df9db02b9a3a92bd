import type { Labels } from '.';

export const labels: Labels = {
  app_str_fewer_questions: ['एक प्रश्न कम', ''],
  app_str_more_questions: ['एक प्रश्न और', ''],
  app_str_mark_right_answer: ['अगर प्रश्न का कोई सही उत्तर है, तो उसे चुनें।', ''],
  app_str_right_answer: ['सही उत्तर', ''],
  app_str_add_choice: ['विकल्प जोड़ें', ''],
  app_str_remove_choice: ['आख़िरी विकल्प हटाएँ', ''],
  app_str_add_pincode: ['पिनकोड जोड़ें', ''],
  app_str_age_from: ['से', ''],
  app_str_age_to: ['तक', ''],
  app_str_survey_waits: ['पहले क्लब इसे देखेगा। तब तक कोई इसका उत्तर नहीं दे सकता।', ''],
};
