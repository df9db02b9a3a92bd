import { Upload } from 'lucide-react';
import type { ReactNode } from 'react';
import { ActionButton, type ActionButtonProps } from './ActionButton';
import styles from './UploadBox.module.css';

interface UploadBoxProps extends ActionButtonProps {
  /** The chosen picture or file, shown in place of the text. */
  chosen?: ReactNode;
}

/** A box that a tap fills with a picture or a file. Until then, it shows a text that says so. */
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
