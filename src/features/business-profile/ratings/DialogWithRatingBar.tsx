import { useState } from 'react';
import { DialogCard } from '@/components/dialogs/DialogCard';
import { Form } from '@/components/Form';
import { CheckedChoice, MultilineField } from '@/components/fields';
import { Note } from '@/components/Note';
import { SocialButton } from '@/components/SocialButton';
import { StarRating } from '@/components/StarRating';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import styles from './DialogWithRatingBar.module.css';

interface DialogWithRatingBarProps {
  /** The stars of an earlier review; 0 for none. */
  initialRating?: number;
  /** Null if the member has an earlier review whose text isn't known. */
  initialText?: string | null;
  /** Called with the stars and the text. The dialog stays until the caller closes it. */
  onSubmit: (rating: number, text: string) => unknown;
}

/** Asks for a rating and a review. */
export function DialogWithRatingBar({ initialRating = 0, initialText = '', onSubmit }: DialogWithRatingBarProps) {
  const [rating, setRating] = useState(initialRating);
  const [text, setText] = useState(initialText ?? '');
  useUnsavedChanges(text !== (initialText ?? ''));
  return (
    <DialogCard title={label('app_str_write_your_review', 'Write your review')}>
      <Form onSubmit={() => onSubmit(rating, text)}>
        <CheckedChoice
          className={styles.rating}
          problem={rating === 0 && label('app_str_choose_stars', 'Please choose one to five stars')}
        >
          <span aria-hidden="true">{label('app_str_rating', 'Rating')}</span>
          <StarRating rating={rating} onRating={setRating} size={30} />
        </CheckedChoice>
        {initialText === null && (
          <Note>
            {label(
              'app_str_earlier_review_replaced',
              'What you wrote in your earlier review can’t be shown here. It will be replaced.',
            )}
          </Note>
        )}
        <MultilineField hint={label('app_str_add_review', 'Add a review')} value={text} onChange={setText} />
        <SocialButton type="submit" text={label('app_str_submit', 'Submit')} />
      </Form>
    </DialogCard>
  );
}
