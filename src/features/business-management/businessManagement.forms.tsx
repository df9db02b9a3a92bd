import { ask } from '@/api/ask';
import { getBusinessDetails } from '@/api/businesses';
import { thisBusinessId } from '@/core/ownBusiness';
import type { Forms } from '@/testing/forms';
import { EditCategoryPage } from './categories/EditCategoryPage';
import { EditBusinessProfileScreen } from './editor/EditBusinessProfileScreen';
import { StoreDialog } from './editor/StoreDialog';
import { AddEditProductOrServiceScreen } from './item/AddEditProductOrServiceScreen';
import { AddOwnerInfoScreen } from './owner/AddOwnerInfoScreen';
import { FreeBusinessListingScreen } from './registration/FreeBusinessListingScreen';

const asha = { id: 101, name: 'Asha Patel', email: '', image_url: null, country_code: '+91', phone: '' };
const stores = [
  { value: '1', text: 'Bazaar' },
  { value: '2', text: 'Market' },
];

export const forms: Forms = {
  'categories/EditCategoryPage.tsx': {
    open: () => <EditCategoryPage businessId="1" />,
    steps: [{ turn: { Tailors: ['sub_category_ids.2: 108 → 109', 'sub_category_ids.3: none → 108'] }, press: 'Done' }],
    sends: 'saveBusinessCategories',
  },
  'editor/EditBusinessProfileScreen.tsx': {
    open: async () => {
      const { data } = await ask(getBusinessDetails, { business_id: '1' });
      return <EditBusinessProfileScreen businessData={data} onChange={() => {}} />;
    },
    steps: [
      {
        turn: {
          'Time zone': 'working_hours.timezone: Asia/Kolkata → America/New_York',
          Monday: 'working_hours.mon_open_close: 1 → 0',
          Tuesday: 'working_hours.tue_open_close: 1 → 0',
          Wednesday: 'working_hours.wed_open_close: 1 → 0',
          Thursday: 'working_hours.thu_open_close: 1 → 0',
          Friday: 'working_hours.fri_open_close: 1 → 0',
          Saturday: 'working_hours.sat_open_close: 1 → 0',
          Sunday: [
            'working_hours.sun_open_close: 0 → 1',
            'working_hours.sun_start_time:  → 9:00',
            'working_hours.sun_start_time_am_pm:  → AM',
            'working_hours.sun_end_time:  → 6:00',
            'working_hours.sun_end_time_am_pm:  → PM',
          ],
        },
        press: 'Save',
      },
    ],
    edits: ['Year established', 'Locality'],
    sends: 'saveBusiness',
  },
  'editor/StoreDialog.tsx': {
    open: (handOn) => (
      <StoreDialog
        kinds={stores}
        link={{ id: '1', url: 'https://example.com' }}
        onSave={async (link) => {
          handOn(link);
          return true;
        }}
      />
    ),
    steps: [{ turn: { 'Store Name': 'id: 1 → 2' }, press: 'Save' }],
  },
  'editor/Tags.tsx': 'a part of the profile editor',
  'fields/EntryField.tsx': 'a part of the forms of a business and its owners',
  'item/ItemForm.tsx': {
    open: () => <AddEditProductOrServiceScreen isProduct businessId="1" itemId="100" known={[]} />,
    steps: [{ press: 'SAVE' }],
    edits: ['Cost', 'Product name'],
    sends: 'saveProduct',
  },
  'owner/OwnerForm.tsx': {
    open: () => <AddOwnerInfoScreen businessId="1" owner={asha} known={[]} />,
    steps: [{ turn: { 'Country code': 'country_code: +91 → +1', Gender: 'gender: 2 → 1' }, press: 'Save' }],
    edits: ['Designation', 'Native village'],
    sends: 'editOwner',
  },
  'registration/FreeBusinessListingScreen.tsx': {
    open: () => {
      thisBusinessId.set('');
      return <FreeBusinessListingScreen />;
    },
    first: 'Yes',
    unsent: 'who owns no business has nothing to send',
  },
};
