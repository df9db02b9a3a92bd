import { type ReactNode, useContext, useState } from 'react';
import { AuthHead } from '@/components/AuthHead';
import { Form } from '@/components/Form';
import { BackButton } from '@/components/Screen';
import { PlaceContext } from '@/navigation/hooks';
import { PageTitle } from '@/navigation/PageTitle';
import styles from './signIn.module.css';

interface AuthPageProps {
  title?: string;
  subtitle?: ReactNode;
  /** Stands at the lower edge of the screen if there is room. */
  foot?: ReactNode;
  children: ReactNode;
}

/** The frame of every step of signing in and up: the club's logo, and what the step is about. */
export function AuthPage({ title, subtitle, foot, children }: AuthPageProps) {
  const { stack, id } = useContext(PlaceContext);
  // The first page has no back button, the others need one: iPhones have none of their own. Looks for this page's own
  // place, since the next step may lie above it already.
  const [hasBack] = useState(() => stack.present.findIndex((entry) => entry.id === id && !entry.isCover) > 0);
  return (
    <main className={styles.page}>
      {/* With a foot on the page, the logo stands lower. Forms have theirs inside, and need the room. */}
      <AuthHead isLow={foot !== undefined}>
        {hasBack && (
          <div className={styles.back}>
            <BackButton />
          </div>
        )}
      </AuthHead>
      {title && <PageTitle className={styles.title}>{title}</PageTitle>}
      {subtitle && <p className={styles.subtitle}>{subtitle}</p>}
      {children}
      {foot && <div className={styles.foot}>{foot}</div>}
    </main>
  );
}

interface AuthFormProps extends AuthPageProps {
  /** Called once every field is right. */
  onSubmit: () => unknown;
  /** Buttons that stay in view, also above the keyboard. */
  buttons: ReactNode;
}

/** A step that is a form. Fields in its foot are checked, too. */
export function AuthForm({ onSubmit, buttons, foot, children, ...page }: AuthFormProps) {
  return (
    <AuthPage {...page}>
      <Form className={styles.form} onSubmit={onSubmit}>
        {children}
        <div className={styles.buttons}>{buttons}</div>
        {foot && <div className={styles.foot}>{foot}</div>}
      </Form>
    </AuthPage>
  );
}
