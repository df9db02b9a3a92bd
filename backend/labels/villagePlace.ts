/*
 * Holds the Hindi and Gujarati message shown during a location lookup.
 */
import type { Labels } from '.';

export const labels: Labels = {
  app_str_fetching_geo_location: ['आपका स्थान खोजा जा रहा है', 'તમારું સ્થાન શોધાઈ રહ્યું છે'],
};
