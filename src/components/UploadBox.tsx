import { Upload } from 'lucide-react';
import type { ReactNode } from 'react';
import { ActionButton, type ActionButtonProps } from './ActionButton';
import styles from './UploadBox.module.css';

interface UploadBoxProps extends ActionButtonProps {
  /** What was chosen, once there is something to show of it. */
  chosen?: ReactNode;
}

/** Takes the place of a picture or file that a form still waits for; the text invites to choose one. */
export const UploadBox = ({ chosen, className = '', children, ...props }: UploadBoxProps) => (
  <ActionButton {...props} className={`${styles.box} ${className}`}>
    {chosen ?? (
      <>
        <Upload size={22} aria-hidden="true" />
        {children}
      </>
    )}
  </ActionButton>
);
