import type { Labels } from '.';

export const labels: Labels = {
  app_str_fewer_questions: ['One question less', 'एक प्रश्न कम'],
  app_str_more_questions: ['One question more', 'एक प्रश्न और'],
  app_str_mark_right_answer: [
    'Mark what is right, if the question has a right answer.',
    'अगर प्रश्न का कोई सही उत्तर है, तो उसे चुनें।',
  ],
  app_str_right_answer: ['Right answer', 'सही उत्तर'],
  app_str_add_choice: ['Add a choice', 'विकल्प जोड़ें'],
  app_str_remove_choice: ['Remove the last choice', 'आख़िरी विकल्प हटाएँ'],
  app_str_add_pincode: ['Add the pincode', 'पिनकोड जोड़ें'],
  app_str_age_from: ['From', 'से'],
  app_str_age_to: ['To', 'तक'],
  app_str_survey_waits: [
    'The club looks at it first. Until then, nobody can answer it.',
    'पहले क्लब इसे देखेगा। तब तक कोई इसका उत्तर नहीं दे सकता।',
  ],
};
