import { type FormEvent, type ReactNode, useState } from 'react';
import { BackButton } from '@/components/Screen';
import { AssetPath } from '@/core/AssetPath';
import { globals } from '@/core/globals';
import { MyApp } from '@/core/MyApp';
import { useStack } from '@/navigation/hooks';
import styles from './signIn.module.css';

interface AuthPageProps {
  title?: string;
  subtitle?: string;
  /** Stays at the lower edge where there is room. */
  foot?: ReactNode;
  children: ReactNode;
}

/** The frame of every step of signing in and up: the club's logo, what the step is about, and its form. */
export function AuthPage({ title, subtitle, foot, children }: AuthPageProps) {
  const stack = useStack();
  // Not every phone has a back button of its own.
  const [hasBack] = useState(() => stack.present.length > 1);
  return (
    <main className={styles.page}>
      {hasBack && (
        <div className={styles.back}>
          <BackButton />
        </div>
      )}
      <img src={AssetPath.login_logo} alt={globals.app_name} className={styles.logo} />
      {title && <h1 className={styles.title}>{title}</h1>}
      {subtitle && <p className={styles.subtitle}>{subtitle}</p>}
      {children}
      {foot && <div className={styles.foot}>{foot}</div>}
    </main>
  );
}

/** The form of a step. Each try starts without the keyboard, and without what the try before was told. */
export function AuthForm({ onSubmit, children }: { onSubmit: () => void; children: ReactNode }) {
  function submit(event: FormEvent): void {
    event.preventDefault();
    MyApp.hideKeyboard();
    MyApp.hideMessage();
    onSubmit();
  }
  return (
    <form className={styles.form} onSubmit={submit} noValidate>
      {children}
    </form>
  );
}
