import { X } from 'lucide-react';
import { label } from '@/core/LanguageLabels';
import { useLeave } from '@/navigation/hooks';
import styles from './CloseButton.module.css';
import { IconButton } from './IconButton';

interface CloseButtonProps {
  className?: string;
  size?: number;
}

/** A cross that closes the page, dialog or sheet around it. Grey and at the right end, without another `className`. */
export function CloseButton({ className = styles.close, size = 22 }: CloseButtonProps) {
  const leave = useLeave();
  return (
    <IconButton name={label('app_str_close', 'Close')} className={className} onClick={leave}>
      <X size={size} />
    </IconButton>
  );
}
