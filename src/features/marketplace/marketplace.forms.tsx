import type { Forms } from '@/testing/forms';
import { CreateNewAdd } from './form/CreateNewAdd';
import { EditExistingAdd } from './form/EditExistingAdd';
import { Videos } from './form/Videos';
import { loadAd } from './store';

export const forms: Forms = {
  'form/CreateNewAdd.tsx': {
    open: () => <CreateNewAdd />,
    first: 'Next',
    unsent: 'the form of an existing ad has the same',
  },
  'form/EditExistingAdd.tsx': {
    open: async () => <EditExistingAdd advertisement={await loadAd('5')} />,
    steps: [{ turn: { Type: 'ads_type: 1 → 0' }, press: 'Submit' }],
    edits: ['Title *', 'Price'],
    sends: 'addOrUpdateAds',
  },
  'form/SubmitAFreeAddPage2.tsx': 'a part of both forms above',
  'form/Videos.tsx': { open: () => <Videos value={[]} onChange={() => {}} />, first: 'Add new' },
  'lists/MarketPlaceFilterPage.tsx': 'a filter',
};
