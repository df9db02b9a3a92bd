import { CirclePlus } from 'lucide-react';
import { useEffect, useState } from 'react';
import type { BusinessDataList } from '@/api/businesses';
import { PillButton } from '@/components/PillButton';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { useObservable } from '@/core/observable';
import { thisBusinessId } from '@/core/ownBusiness';
import { Pref } from '@/core/Pref';
import { textOf } from '@/core/record';
import { showDialog } from '@/navigation/RouteGenerator';
import styles from './BusinessAboutTab.module.css';
import { ClaimBusiness } from './ClaimBusiness';

/** Invites members of the community who have no business to claim one that nobody has. */
export function ClaimBox({ business }: { business: BusinessDataList }) {
  const ownBusinessId = useObservable(thisBusinessId);
  const [isCommunityPerson, setCommunityPerson] = useState(false);
  useEffect(() => {
    void Pref.getString(Pref.isCommunityPerson).then((flag) => setCommunityPerson(flag === '1'));
  }, []);
  if (!isCommunityPerson || ownBusinessId !== '' || textOf(business.user_id) !== '') return null;

  const tell = (_status: number, message: string) => MyApp.showSnackBar(message);
  return (
    <div className={styles.claim}>
      {label('app_str_claim_this_business', 'Claim this business')}
      <PillButton
        Icon={CirclePlus}
        onClick={() => showDialog(<ClaimBusiness entityId={textOf(business.id)} onResult={tell} />)}
      >
        {label('app_str_claim', 'Claim')}
      </PillButton>
    </div>
  );
}
