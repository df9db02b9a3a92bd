/*
 * Provides the buttons of the search bars: one styled as a search field, which leaves its action
 * to the caller, and one that opens the QR code page.
 */
import { QrCode } from 'lucide-react';
import { IconButton } from '@/components/IconButton';
import { label } from '@/core/LanguageLabels';
import { QRCodeMainPage } from '@/features/events';
import { useOpenPage } from '@/navigation/hooks';
import styles from './SearchBoxButton.module.css';

/** Looks like the search field, but leads to the page that has it. */
export function SearchBoxButton({ text = '', onClick }: { text?: string; onClick: () => void }) {
  const hint = label('app_str_search_here', 'Search here');
  // With a text, the spoken name is "Search here: pizza" rather than just "pizza"; without one,
  // the visible hint already names the button.
  return (
    <button
      type="button"
      className={text ? styles.text : styles.hint}
      aria-label={text ? `${hint}: ${text}` : undefined}
      onClick={onClick}
    >
      {text || hint}
    </button>
  );
}

export function QrCodeButton() {
  const openPage = useOpenPage();
  const open = () => openPage(<QRCodeMainPage />);
  return (
    <IconButton name={label('app_str_qr_code', 'QR code')} onClick={open}>
      <QrCode size={20} />
    </IconButton>
  );
}
