import { ask } from '@/api/ask';
import { appDebugLogs } from '@/api/start';
import { ActionButton } from '@/components/ActionButton';
import { LoadedPage } from '@/components/LoadedPage';
import { LongList } from '@/components/LongList';
import { NoDataFound } from '@/components/Notice';
import { Screen } from '@/components/Screen';
import { Spinner } from '@/components/Spinner';
import { useLoad } from '@/components/useLoad';
import { type ErrorLog, LocalDatabase } from '@/core/LocalDatabase';
import { act, MyApp } from '@/core/MyApp';
import { useClose } from '@/navigation/hooks';
import { isIOS } from '@/platform/device';
import { deviceData } from '@/platform/deviceData';
import styles from './ErroLogScreen.module.css';

const SEEN = 2000;

/** Writes a value as plain text, since the club's office reads no JSON: "{model: X, device: Y}". */
function plainText(value: unknown): string {
  if (Array.isArray(value)) return `[${value.map(plainText).join(', ')}]`;
  if (typeof value !== 'object' || value === null) return String(value ?? null);
  return `{${Object.entries(value)
    .map(([key, entry]) => `${key}: ${plainText(entry)}`)
    .join(', ')}}`;
}

/** The errors that this device has recorded, and the way to report them. The page is in English for everybody. */
export function ErroLogScreen() {
  const close = useClose();
  const log = useLoad('errors', async () => (await new LocalDatabase().getErrorLogs()) ?? []);

  const report = () =>
    act(async () => {
      const error_log = plainText(log.data?.length ? log.data : null);
      const device_data = plainText(await deviceData().catch(() => null));
      const { message } = await ask(appDebugLogs, { error_log, device_data, sdk_type: isIOS ? 'ios' : 'android' });
      MyApp.showSuccess(message);
      setTimeout(close, SEEN);
    });

  const actions = (
    <ActionButton className={styles.report} onClick={report}>
      Report
    </ActionButton>
  );
  return (
    <Screen title="Error Logs" actions={actions}>
      <LoadedPage page={log} placeholder={<Waiting />}>
        {(errors) =>
          errors.length === 0 ? (
            <NoDataFound hint="Errors that this device notes appear here" />
          ) : (
            <LongList items={errors}>{drawError}</LongList>
          )
        }
      </LoadedPage>
    </Screen>
  );
}

const drawError = ({ screen_name, error_desc, createdOn }: ErrorLog) => (
  <div className={styles.error}>
    <h2>
      {screen_name} {createdOn}
    </h2>
    <p>{error_desc}</p>
  </div>
);

const Waiting = () => (
  <div className={styles.loading}>
    <Spinner size={40} />
  </div>
);
