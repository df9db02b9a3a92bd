import { RefreshCw } from 'lucide-react';
import { ask } from '@/api/ask';
import { generateInvitationCode, getSite } from '@/api/groups';
import { IconButton } from '@/components/IconButton';
import { OutOfDate } from '@/components/OutOfDate';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { act } from '@/core/MyApp';
import styles from './SecurityCode.module.css';

interface SecurityCodeProps {
  siteId: string;
  /** Empty where the group came from the device, which never keeps it. */
  initial: string;
  onChange: () => void;
}

/** What those who join a private group must know. The creator can have it replaced by a new one. */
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
  return (
    <>
      <OutOfDate page={live} />
      <div className={styles.band}>
        <p>
          {label('app_str_security_code', 'Security Code')} : <output>{live.data}</output>
        </p>
        <IconButton name={label('app_str_new_security_code', 'New security code')} onClick={renew}>
          <RefreshCw size={20} />
        </IconButton>
      </div>
    </>
  );
}
