import { PillButton } from '@/components/PillButton';
import { label } from '@/core/LanguageLabels';
import styles from './PostButton.module.css';

interface PostButtonProps {
  /** Until something has been written, the button is pale. */
  isReady: boolean;
  disabled?: boolean;
  onClick: () => unknown;
}

/** Sends what the member has written, from the bar above it. */
export const PostButton = ({ isReady, ...props }: PostButtonProps) => (
  <PillButton {...props} isFilled={isReady} className={styles.post}>
    {label('app_str_post', 'Post')}
  </PillButton>
);
