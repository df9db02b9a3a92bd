import { PillButton } from '@/components/PillButton';
import { label } from '@/core/LanguageLabels';
import styles from './PostButton.module.css';

interface PostButtonProps {
  /** Whether something has been written. Until then, the button is pale. */
  isReady: boolean;
  disabled?: boolean;
  onClick: () => unknown;
}

/** The button in the bar that sends what the member has written. */
export const PostButton = ({ isReady, ...props }: PostButtonProps) => (
  <PillButton {...props} isFilled={isReady} className={styles.post}>
    {label('app_str_post', 'Post')}
  </PillButton>
);
