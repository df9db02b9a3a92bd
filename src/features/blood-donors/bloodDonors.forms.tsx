/*
 * Describes the blood group form for the form tests: how it opens, which controls change which
 * fields, and what saving sends.
 */
import type { Forms } from '@/testing/forms';
import { UpdateBloodGroupScreen } from './update/UpdateBloodGroupScreen';

export const forms: Forms = {
  'update/UpdateBloodGroupScreen.tsx': {
    open: () => <UpdateBloodGroupScreen />,
    steps: [
      {
        turn: { 'Select blood group': 'blood_group: B+ → A+', 'Willing to donate blood!': 'is_blood_donor: 1 → 0' },
        press: 'SAVE',
      },
    ],
    sends: 'saveprofile',
  },
};
