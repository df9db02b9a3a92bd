/*
 * A button in place of a real text field: writing happens elsewhere, wherever onClick leads. The
 * portrait is observed rather than read once, so the bar follows when the member's profile image
 * changes.
 */
import { Portrait } from '@/components/Portrait';
import { label } from '@/core/LanguageLabels';
import { profileImage } from '@/core/member';
import { useObservable } from '@/core/observable';
import { lightHaptic } from '@/platform/device';
import styles from './AddComment.module.css';

/** Looks like the field in which the member writes, and opens it. */
export function AddComment({ onClick }: { onClick: () => void }) {
  const portrait = useObservable(profileImage);
  function open(): void {
    void lightHaptic();
    onClick();
  }
  return (
    <button type="button" className={styles.bar} onClick={open}>
      <Portrait src={portrait} size={36} />
      <span>{label('app_str_add_comment', 'Add a comment..')}</span>
    </button>
  );
}
