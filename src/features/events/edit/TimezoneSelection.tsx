import { loadTimezones } from '@/api/timezones';
import { LoadedPage } from '@/components/LoadedPage';
import { NoDataFound } from '@/components/Notice';
import { LoadTexts } from '@/components/placeholders/LoadTexts';
import { RowList } from '@/components/RowList';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { textOf } from '@/core/record';
import { useClose } from '@/navigation/hooks';
import styles from './edit.module.css';

interface TimezoneSelectionProps {
  /** The name ends with the distance from Greenwich, as "Asia/Kolkata (GMT+05:30)". */
  onSelect: (name: string, id: string) => void;
}

export function TimezoneSelection({ onSelect }: TimezoneSelectionProps) {
  const close = useClose();
  const page = useLoad(null, loadTimezones);
  return (
    <Screen title={label('app_str_timezone', 'Time zone')}>
      <LoadedPage page={page} placeholder={<LoadTexts />}>
        {(zones) =>
          zones.length === 0 ? (
            <NoDataFound hint={label('app_str_no_timezones', 'Time zones appear here')} />
          ) : (
            <RowList>
              {zones.map(({ id, name, value }) => (
                <li key={textOf(id)}>
                  <button
                    type="button"
                    onClick={() => {
                      onSelect(`${textOf(name)} ${textOf(value)}`, textOf(id));
                      close();
                    }}
                  >
                    <span className={styles.zone}>
                      {textOf(name)}
                      <small>{textOf(value)}</small>
                    </span>
                  </button>
                </li>
              ))}
            </RowList>
          )
        }
      </LoadedPage>
    </Screen>
  );
}
