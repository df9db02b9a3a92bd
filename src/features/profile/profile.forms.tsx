import type { Forms } from '@/testing/forms';
import { BecomeRepresentative } from './BecomeRepresentative';
import { ContactUsScreen } from './contact/ContactUsScreen';
import { CodeSheet } from './edit/CodeSheet';
import { UserEditProfile } from './edit/UserEditProfile';
import { AccountDeleteDialog } from './settings/AccountDeleteDialog';
import { UserDynamicSettings } from './settings/UserDynamicSettings';

export const forms: Forms = {
  'BecomeRepresentative.tsx': { open: () => <BecomeRepresentative /> },
  'contact/ContactUsScreen.tsx': { open: () => <ContactUsScreen /> },
  'edit/CodeSheet.tsx': { open: () => <CodeSheet phone="9876543210" countryCode="91" onVerified={() => {}} /> },
  'edit/ProfileForm.tsx': 'a part of the form below',
  'edit/useProfileSaves.tsx': {
    open: () => <UserEditProfile />,
    steps: [
      {
        turn: {
          Gender: 'gender: 2 → 1',
          'Willing to donate blood!': 'is_blood_donor: 1 → 0',
          Notifications: 'notification: 1 → 0',
          // Who hires isn't looking.
          'Looking for jobs': [],
          'Hiring for job': 'is_hiring: 0 → 1',
        },
        press: 'Save',
      },
    ],
    edits: ['Full name *', 'Interest'],
    sends: 'saveprofile',
  },
  'settings/AccountDeleteDialog.tsx': {
    open: () => <AccountDeleteDialog />,
    unsent: 'a reason on offer is written into the field',
  },
  'settings/UserDynamicSettings.tsx': {
    open: () => <UserDynamicSettings />,
    steps: [
      {
        turn: {
          'profile picture': 'setting_data.0.value: true → false',
          'email visibility': 'setting_data.1.value: true → false',
          'phone number visibility': 'setting_data.2.value: true → false',
          birthdate: 'setting_data.3.value: true → false',
          gender: 'setting_data.4.value: true → false',
          'blood group': 'setting_data.5.value: true → false',
          location: 'setting_data.6.value: true → false',
          designation: 'setting_data.7.value: true → false',
          'company visibility': 'setting_data.8.value: true → false',
          'education qualification': 'setting_data.9.value: true → false',
          'associated org name': 'setting_data.10.value: true → false',
          'associated groups': 'setting_data.11.value: true → false',
          interests: 'setting_data.12.value: true → false',
          enquiries: 'setting_data.13.value: true → false',
          'birthday greetings': 'setting_data.14.value: true → false',
        },
        press: 'Save',
      },
    ],
    sends: 'saveDyanmicSettings',
  },
};
