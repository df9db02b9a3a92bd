import { useEffect, useState } from 'react';
import { Apis } from '@/api/Apis';
import { succeeded } from '@/api/operation';
import { appDebugLogs } from '@/api/start';
import { ActionButton } from '@/components/ActionButton';
import { NoDataFound } from '@/components/Notice';
import { Screen } from '@/components/Screen';
import { Spinner } from '@/components/Spinner';
import { failureText } from '@/core/failures';
import { type ErrorLog, LocalDatabase } from '@/core/LocalDatabase';
import { MyApp } from '@/core/MyApp';
import { textOf } from '@/core/record';
import { useClose } from '@/navigation/hooks';
import { isIOS } from '@/platform/device';
import { deviceData } from '@/platform/deviceData';
import styles from './ErroLogScreen.module.css';

const SEEN = 2000;

/** The club's office reads plain text, not JSON: "{model: X, device: Y}". */
function plainText(value: unknown): string {
  if (Array.isArray(value)) return `[${value.map(plainText).join(', ')}]`;
  if (typeof value !== 'object' || value === null) return String(value ?? null);
  return `{${Object.entries(value)
    .map(([key, entry]) => `${key}: ${plainText(entry)}`)
    .join(', ')}}`;
}

/** The errors that this device has noted, and the way to report them. It speaks English to everybody. */
export function ErroLogScreen() {
  const close = useClose();
  /** Undefined until the log has been read, null when it is empty. */
  const [errors, setErrors] = useState<ErrorLog[] | null>();
  useEffect(() => {
    new LocalDatabase().getErrorLogs().then(setErrors, () => setErrors(null));
  }, []);

  async function report(): Promise<void> {
    const device = await deviceData().catch(() => null);
    const values = { error_log: plainText(errors), device_data: plainText(device) };
    try {
      const reply = await Apis.getApiClient().send(appDebugLogs, { ...values, sdk_type: isIOS ? 'ios' : 'android' });
      MyApp.showSnackBar(textOf(reply.message));
      if (succeeded(reply)) setTimeout(close, SEEN);
    } catch (error) {
      MyApp.showSnackBar(failureText(error));
    }
  }

  const actions = (
    <ActionButton className={styles.report} onClick={report}>
      Report
    </ActionButton>
  );
  return (
    <Screen title="Error Logs" actions={actions}>
      {errors === undefined && (
        <div className={styles.loading}>
          <Spinner size={40} />
        </div>
      )}
      {errors === null && <NoDataFound />}
      <ul className={styles.list}>
        {errors?.map(({ screen_name, error_desc, createdOn }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the log is read once, and its rows have no id
          <li key={index}>
            <h2>
              {screen_name} {createdOn}
            </h2>
            <p>{error_desc}</p>
          </li>
        ))}
      </ul>
    </Screen>
  );
}
