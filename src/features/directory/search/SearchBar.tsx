import { QrCode } from 'lucide-react';
import type { ReactNode } from 'react';
import { BackButton } from '@/components/Screen';
import { label } from '@/core/LanguageLabels';
import { QRCodeMainPage } from '@/features/events';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import styles from './SearchBar.module.css';

interface SearchBarProps {
  /** What stands in the search box. */
  children: ReactNode;
  /** A button beside the box. */
  action?: ReactNode;
}

/** The bar of the search's pages: the same box in the same place on each of them. */
export function SearchBar({ children, action }: SearchBarProps) {
  return (
    <header className={styles.bar}>
      <BackButton />
      <div className={styles.box}>{children}</div>
      {action}
    </header>
  );
}

/** Looks like the search field, but leads to the page that has it. */
export function SearchBoxButton({ text = '', onClick }: { text?: string; onClick: () => void }) {
  const hint = label('app_str_search_here', 'Search here');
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
  const stack = useStack();
  return (
    <button
      type="button"
      className={styles.icon}
      aria-label={label('app_str_qr_code', 'QR code')}
      onClick={() => RouteGenerator.newPageWithouName(stack, <QRCodeMainPage />)}
    >
      <QrCode size={20} />
    </button>
  );
}
