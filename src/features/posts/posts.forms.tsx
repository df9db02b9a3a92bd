import type { Forms } from '@/testing/forms';
import { AddNewPostPage } from './composer/AddNewPostPage';
import { ExternalLinkSheet } from './composer/ExternalLinkSheet';
import { ReportDialog } from './pinned/ReportDialog';

const reasons = [
  { id: 1, asset_type_id: 1, reason: 'It is spam' },
  { id: 2, asset_type_id: 1, reason: 'It is false' },
];

export const forms: Forms = {
  'composer/AddNewPostPage.tsx': { open: () => <AddNewPostPage /> },
  'composer/ExternalLinkSheet.tsx': { open: () => <ExternalLinkSheet link="" onChange={() => {}} /> },
  'pinned/ReportDialog.tsx': {
    open: () => <ReportDialog postId="1" reasons={reasons} />,
    first: 'It is spam',
    steps: [
      {
        fill: { 'Report Reason *': 'Again and again' },
        turn: { 'Select a reason': 'reason_id.0: 1 → 2' },
        press: 'Report',
      },
    ],
    sends: 'reportPost',
  },
};
