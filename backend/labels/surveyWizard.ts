/*
 * Holds the Hindi and Gujarati texts, in that order, for building a survey: its questions,
 * choices, age range and pincodes.
 */
import type { Labels } from '.';

/**
 * से and तक follow their number, as in "18 से 30 तक". `app_str_remove_choice` promises to remove
 * the last choice, not a selected one.
 */
export const labels: Labels = {
  app_str_fewer_questions: ['एक प्रश्न कम', 'એક પ્રશ્ન ઓછો'],
  app_str_more_questions: ['एक प्रश्न और', 'એક પ્રશ્ન વધુ'],
  app_str_mark_right_answer: ['अगर प्रश्न का कोई सही उत्तर है, तो उसे चुनें।', 'પ્રશ્નનો કોઈ સાચો જવાબ હોય, તો તે પસંદ કરો.'],
  app_str_right_answer: ['सही उत्तर', 'સાચો જવાબ'],
  app_str_add_choice: ['विकल्प जोड़ें', 'વિકલ્પ ઉમેરો'],
  app_str_remove_choice: ['आख़िरी विकल्प हटाएँ', 'છેલ્લો વિકલ્પ દૂર કરો'],
  app_str_add_pincode: ['पिनकोड जोड़ें', 'પિનકોડ ઉમેરો'],
  app_str_age_from: ['से', 'થી'],
  app_str_age_to: ['तक', 'સુધી'],
  app_str_survey_waits: [
    'पहले क्लब इसे देखेगा। तब तक कोई इसका उत्तर नहीं दे सकता।',
    'પહેલાં ક્લબ આ સર્વે જોશે. ત્યાં સુધી કોઈ તેનો જવાબ આપી શકશે નહીં.',
  ],
};
