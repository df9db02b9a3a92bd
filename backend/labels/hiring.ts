import type { Labels } from '.';

export const labels: Labels = {
  app_str_replace_image: ['Choose another image', 'दूसरी तस्वीर चुनें'],
  app_str_remove_image: ['Remove image', 'तस्वीर हटाएँ'],
};
