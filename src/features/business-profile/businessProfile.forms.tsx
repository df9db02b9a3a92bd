/*
 * Describes two forms of the profile for a shared form test: how to open each, what to fill in,
 * turn and press. The keys are paths relative to this folder.
 */
import type { Forms } from '@/testing/forms';
import { DialogWithRatingBar } from './ratings/DialogWithRatingBar';
import { ReportReasonscreen } from './report/ReportReasonscreen';

/**
 * Two reasons are needed, so that turning one can be told apart from leaving the other.
 */
const reasons = [
  { id: 1, asset_type_id: 1, reason: 'It is spam' },
  { id: 2, asset_type_id: 1, reason: 'It is false' },
];

export const forms: Forms = {
  'ratings/DialogWithRatingBar.tsx': {
    // The dialog sends nothing itself, so its result is handed on for comparison.
    open: (handOn) => <DialogWithRatingBar initialRating={1} onSubmit={(rating, text) => handOn({ rating, text })} />,
    steps: [{ turn: { 'Rating 1 / 5': 'rating: 1 → 2' }, press: 'Submit' }],
  },
  'report/ReportReasonscreen.tsx': {
    open: () => <ReportReasonscreen type="group" entityId="5" assetTypeId="1" reasons={reasons} />,
    steps: [
      {
        fill: { 'It is spam': '', 'Leave a comment': 'Again and again' },
        turn: { 'It is spam': 'reason_id.0: 1 → 2', 'It is false': [] },
        press: 'Submit',
      },
    ],
    sends: 'reportEntity',
  },
};
