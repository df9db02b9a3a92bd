import type { Forms } from '@/testing/forms';
import { UploadDocumentScreen } from './upload/UploadDocumentScreen';

export const forms: Forms = {
  'upload/UploadDocumentScreen.tsx': 'holds what the form below has submitted',
  'upload/UploadDocumentWidget.tsx': {
    open: () => <UploadDocumentScreen businessId="1" type="business" onSent={() => {}} />,
    steps: [
      { fill: { 'Document Name *': 'Plan', 'Description *': 'For Sunday' }, press: 'Choose photo' },
      { press: 'From Gallery' },
      { press: 'Done' },
      { press: 'Choose File' },
      { turn: { 'Show to others ?': 'document_data[0][visibility]: 0 → 1' }, press: 'Submit Document' },
      { press: 'Upload document' },
    ],
    sends: 'saveBusinessDoc',
  },
};
