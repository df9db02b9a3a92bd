import { type ReactNode, useRef } from 'react';
import { Pref } from '@/core/Pref';
import { useOpenPage } from '@/navigation/hooks';
import { ErroLogScreen } from '.';
import styles from './HiddenSwitch.module.css';

const LONG_PRESS = 500;

async function toggle(): Promise<boolean> {
  const isOn = !(await Pref.getBool(Pref.enabledDebugToast, false));
  await Pref.setBool(Pref.enabledDebugToast, isOn);
  return isOn;
}

/**
 * A text that turns diagnostics on and off, by a double tap or a long press. When a long press turns them on, the error
 * log opens.
 */
export function HiddenSwitch({ children }: { children: ReactNode }) {
  const openPage = useOpenPage();
  const pressed = useRef<ReturnType<typeof setTimeout>>(undefined);

  async function hold(): Promise<void> {
    if (await toggle()) openPage(<ErroLogScreen />);
  }
  const release = () => clearTimeout(pressed.current);

  return (
    <button
      type="button"
      className={styles.text}
      onPointerDown={() => {
        pressed.current = setTimeout(hold, LONG_PRESS);
      }}
      onPointerUp={release}
      onPointerLeave={release}
      onPointerCancel={release}
      onContextMenu={(event) => event.preventDefault()}
      onDoubleClick={toggle}
      // A keyboard has no long press. Its click, which comes with a count of 0, does the same.
      onClick={({ detail }) => detail === 0 && hold()}
    >
      {children}
    </button>
  );
}
