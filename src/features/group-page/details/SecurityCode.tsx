import { RefreshCw } from 'lucide-react';
import { useState } from 'react';
import { ask } from '@/api/ask';
import { generateInvitationCode } from '@/api/groups';
import { IconButton } from '@/components/IconButton';
import { Failure } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { act } from '@/core/MyApp';
import styles from './SecurityCode.module.css';

interface SecurityCodeProps {
  siteId: string;
  initial: string;
  onChange: () => void;
}

/** What those who join a private group must know. The creator can have it replaced by a new one. */
export function SecurityCode({ siteId, initial, onChange }: SecurityCodeProps) {
  const [code, setCode] = useState(initial);
  const renew = () =>
    act(async () => {
      const { code: renewed } = await ask(generateInvitationCode, { id: siteId });
      onChange();
      // The old one holds no longer: without the new one it takes another try.
      if (renewed === '') throw new Failure();
      setCode(renewed);
    });
  return (
    <div className={styles.band}>
      <p>
        {label('app_str_security_code', 'Security Code')} : <output>{code}</output>
      </p>
      <IconButton name={label('app_str_new_security_code', 'New security code')} onClick={renew}>
        <RefreshCw size={20} />
      </IconButton>
    </div>
  );
}
