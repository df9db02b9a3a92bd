import { Upload } from 'lucide-react';
import { ActionButton, type ActionButtonProps } from './ActionButton';
import styles from './UploadBox.module.css';

/** Takes the place of a picture or file that a form still waits for. */
export const UploadBox = ({ className = '', children, ...props }: ActionButtonProps) => (
  <ActionButton {...props} className={`${styles.box} ${className}`}>
    <Upload size={22} aria-hidden="true" />
    {children}
  </ActionButton>
);
