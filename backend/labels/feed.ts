/*
 * Tells members in Hindi and Gujarati that their profile's verification was rejected and where to
 * ask again; with no third text, labelsIn('en') leaves the key out.
 */
import type { Labels } from '.';

export const labels: Labels = {
  app_str_profile_veri_rejected: [
    'प्रोफ़ाइल का सत्यापन अस्वीकार हुआ। दोबारा अनुरोध करने के लिए यहाँ दबाएँ।',
    'તમારી પ્રોફાઇલની ચકાસણી નામંજૂર થઈ. ફરી વિનંતી કરવા અહીં દબાવો.',
  ],
};
