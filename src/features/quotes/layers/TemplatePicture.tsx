/*
 * Shows the template's image along with a spinner until it has loaded, or a message with a retry
 * button if it fails. The state belongs to one address, so the parent must give a new key with a
 * new address, as Quote does, to start again at 'loading'.
 */
import { ImageOff } from 'lucide-react';
import { useState } from 'react';
import { PillButton } from '@/components/PillButton';
import { Spinner } from '@/components/Spinner';
import { label } from '@/core/LanguageLabels';
import styles from './TemplatePicture.module.css';

/** The template's picture, which lies behind all else. No quote is made without it, so nothing stands in for it. */
export function TemplatePicture({ address }: { address: string }) {
  const [state, setState] = useState<'loading' | 'there' | 'missing'>('loading');
  // Serves as the image's key: going from 0 to 1 makes React mount a new img, which requests the
  // same address again. The old element with an unchanged src would not.
  const [tries, setTries] = useState(0);
  function tryAgain(): void {
    setState('loading');
    setTries(tries + 1);
  }
  return (
    <>
      <img
        key={tries}
        className={styles.template}
        src={address}
        alt=""
        draggable={false}
        onLoad={() => setState('there')}
        onError={() => setState('missing')}
      />
      {state === 'loading' && (
        <div className={styles.instead}>
          <Spinner />
        </div>
      )}
      {state === 'missing' && (
        <div className={styles.instead} role="alert">
          <ImageOff size={40} strokeWidth={1.4} aria-hidden="true" />
          <p>{label('app_str_template_missing', 'The template could not be loaded.')}</p>
          <PillButton onClick={tryAgain}>{label('app_str_retry', 'Retry')}</PillButton>
        </div>
      )}
    </>
  );
}
