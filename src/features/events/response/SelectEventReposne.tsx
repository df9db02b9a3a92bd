/*
 * Lists the possible answers as buttons on a sheet and hands the tapped one to `choose` in
 * `ResponseButton`, which has opened the sheet and waits for it.
 */
import { CircleCheck } from 'lucide-react';
import type { EventAnswer } from '@/api/events';
import { Sheet } from '@/components/sheets';
import { label } from '@/core/LanguageLabels';
import { useClose } from '@/navigation/hooks';
import { answers } from './answers';
import styles from './SelectEventReposne.module.css';

/** The answers to choose from. Closes with the chosen one. */
export function SelectEventReposne({ current }: { current: string }) {
  const close = useClose<EventAnswer>();
  // If `current` matches no answer, no button is marked. Tapping the marked one closes with it
  // too, so the same answer is sent again.
  return (
    <Sheet isTitled label={label('app_str_your_response', 'Your Response')}>
      <div className={styles.sheet}>
        {answers().map(({ value, text, Icon, color }) => (
          <button type="button" key={value} aria-pressed={value === current} onClick={() => close(value)}>
            <Icon size={22} color={color} aria-hidden="true" />
            {text}
            {value === current && <CircleCheck className={styles.chosen} size={22} aria-hidden="true" />}
          </button>
        ))}
      </div>
    </Sheet>
  );
}
