import { Hourglass } from 'lucide-react';
import type { ComponentType } from 'react';
import { label } from '@/core/LanguageLabels';
import { textOf } from '@/core/record';
import styles from './ComingSoon.module.css';
import { Screen } from './Screen';

interface ComingSoonProps {
  title: string;
  /** What was asked for, so that a link or tap can be seen to have arrived. */
  asked?: Record<string, unknown>;
  noBack?: boolean;
}

/** Stands in for a page whose feature isn't there yet. */
export function ComingSoon({ title, asked = {}, noBack }: ComingSoonProps) {
  const details = Object.entries(asked).filter(([, value]) => textOf(value) !== '' && value !== false);
  return (
    <Screen title={title} noBack={noBack}>
      <div className={styles.center}>
        <Hourglass size={36} strokeWidth={1.5} />
        <p>{label('app_str_comming_soon', 'Coming soon')}</p>
        {details.length > 0 && (
          <dl className={styles.details}>
            {details.map(([name, value]) => (
              <div key={name}>
                <dt>{name}</dt>
                <dd>{textOf(value)}</dd>
              </div>
            ))}
          </dl>
        )}
      </div>
    </Screen>
  );
}

/** A door's stand-in with the final name and arguments of its screen. The title's label is looked up if it has one. */
export function placeholder<Props extends object>(title: string, titleLabel = ''): ComponentType<Props> {
  // How the page was reached isn't what was asked for.
  return ({ noBack, openingSource, ...asked }: Props & { noBack?: boolean; openingSource?: string }) => (
    <ComingSoon title={label(titleLabel, title)} noBack={noBack} asked={asked} />
  );
}
