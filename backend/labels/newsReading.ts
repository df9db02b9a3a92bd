import type { Labels } from '.';

export const labels: Labels = {
  app_str_attached_picture: ['Attached picture', 'साथ की तस्वीर'],
  app_str_save_article: ['Save article', 'लेख सेव करें'],
  app_str_unsave_article: ['Remove from saved articles', 'सेव किए लेखों से हटाएँ'],
};
