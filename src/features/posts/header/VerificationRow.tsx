import { UserRound, X } from 'lucide-react';
import { useEffect, useState } from 'react';
import { label } from '@/core/LanguageLabels';
import { useObservable } from '@/core/observable';
import { Pref } from '@/core/Pref';
import { offerVerification, verification } from '@/features/dashboard/shared';
import { CustomTopButtons } from './CustomTopButtons';

function textOf(state: string): string {
  switch (state) {
    case '1':
      return label('app_str_profile_veri_in_progress', 'Profile verification in progress.');
    case '3':
      return label(
        'app_str_profile_veri_rejected',
        'Profile verification rejected. Please click here to verify again.',
      );
    default:
      return label('app_str_req_for_verification', 'Request for verification');
  }
}

/**
 * Says whether the club has verified the member, until it has. After a tap on the cross, this comes back at the next
 * start.
 */
export function VerificationRow() {
  const isRequired = useObservable(verification.isRequired);
  const state = useObservable(verification.state);
  const [isWanted, setWanted] = useState(true);
  useEffect(() => void Pref.getBool(Pref.closeIconRequestButton, true).then(setWanted), []);

  function close(): void {
    setWanted(false);
    void Pref.setBool(Pref.closeIconRequestButton, false);
  }
  if (!isRequired || !isWanted || state === '2') return null;
  return (
    <CustomTopButtons
      Icon={UserRound}
      title={textOf(state)}
      color={['', '0'].includes(state) ? '#c62828' : 'var(--accent-text)'}
      onClick={state === '1' ? undefined : offerVerification}
      CornerIcon={X}
      corner={{ name: label('app_str_close', 'Close'), onClick: close }}
    />
  );
}
