import { RefreshCw } from 'lucide-react';
import { ask } from '@/api/ask';
import { generateInvitationCode, getSite } from '@/api/groups';
import { askFirst } from '@/components/dialogs/askFirst';
import { OutOfDate } from '@/components/OutOfDate';
import { PillButton } from '@/components/PillButton';
import { Spinner } from '@/components/Spinner';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { act } from '@/core/MyApp';
import styles from './SecurityCode.module.css';

interface SecurityCodeProps {
  siteId: string;
  /** Empty if the group came from the device, which never stores the code. */
  initial: string;
  onChange: () => void;
}

/** The code that people must know to join a private group. The creator can replace it with a new one. */
export function SecurityCode({ siteId, initial, onChange }: SecurityCodeProps) {
  const live = useLoad(siteId, async () => (await ask(getSite, { id: siteId })).data.security_code, {
    stored: async () => initial || null,
  });
  const renew = () =>
    act(async () => {
      const { code } = await ask(generateInvitationCode, { id: siteId });
      onChange();
      if (code === '') await live.reload();
      else live.setData(code);
    });
  const newCode = label('app_str_new_security_code', 'New code');
  const note = label('app_str_new_security_code_note', 'With a new code, this one no longer works.');
  const missing = label('app_str_security_code_missing', 'The security code didn’t load.');
  return (
    <>
      <OutOfDate page={live} text={live.data === null ? missing : undefined} />
      <div className={styles.band}>
        <p>
          {label('app_str_security_code', 'Security Code')} : <output>{live.data}</output>
          {live.data === null && live.isLoading && <Spinner size={16} />}
        </p>
        <PillButton Icon={RefreshCw} onClick={() => askFirst(note, newCode, renew)}>
          {newCode}
        </PillButton>
        <small>{note}</small>
      </div>
    </>
  );
}
