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
  /** Stays at the lower edge where there is room. */
  foot?: ReactNode;
  children: ReactNode;
}

/** The frame of every step of signing in and up: the club's logo, and what the step is about. */
export function AuthPage({ title, subtitle, foot, children }: AuthPageProps) {
  const { stack, id } = useContext(PlaceContext);
  // Not every phone has a back button of its own. The next step may lie above this one already.
  const [hasBack] = useState(() => stack.present.findIndex((entry) => entry.id === id && !entry.isCover) > 0);
  return (
    <main className={styles.page}>
      {/* A form has its foot inside, and needs the room. */}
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
  /** Stay in sight, also over the keyboard. */
  buttons: ReactNode;
}

/** A step that is a form. What stands at its foot takes part in the check too. */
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
