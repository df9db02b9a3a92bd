/*
 * A question with two answers, in two forms: the bare sheet leaves closing to its caller, while
 * `askInSheet` wraps both actions so that they close it first.
 */
import { showSheet } from '@/navigation/RouteGenerator';
import { PillButton } from '../PillButton';
import styles from './ConformationBottomsheet.module.css';
import { Sheet } from './Sheet';

interface ConformationBottomsheetProps {
  title: string;
  message: string;
  leftText: string;
  rightText: string;
  onLeft?: () => unknown;
  onRight?: () => unknown;
}

/** A sheet with a question and two answers. It stays open until the caller closes it. */
export function ConformationBottomsheet(props: ConformationBottomsheetProps) {
  const { title, message, leftText, rightText, onLeft, onRight } = props;
  // The arrows keep the click event from reaching the caller's action. A missing action stays
  // undefined.
  return (
    <Sheet isTitled label={title}>
      <div className={styles.question}>
        <p>{message}</p>
        <div className={styles.answers}>
          <PillButton className={styles.left} onClick={onLeft && (() => onLeft())}>
            {leftText}
          </PillButton>
          <PillButton isFilled onClick={onRight && (() => onRight())}>
            {rightText}
          </PillButton>
        </div>
      </div>
    </Sheet>
  );
}

/** Asks in a sheet that either answer closes. */
export function askInSheet({ onLeft, onRight, ...question }: ConformationBottomsheetProps): void {
  // Returns a handler even without an action, so that such an answer still closes the sheet.
  // `close` is assigned only below, which works because the handler reads it at the tap.
  const answer = (run?: () => unknown) => () => {
    close();
    void run?.();
  };
  const close = showSheet(<ConformationBottomsheet {...question} onLeft={answer(onLeft)} onRight={answer(onRight)} />);
}
