/*
 * Offers the claim of a business that has no owner, and remembers for this run of the app which
 * ones were claimed. The list of claimed ids lives outside the component, so it outlasts the page:
 * the dialog reports its result to tell, tell extends the list, and the box turns into a note.
 */
import { CirclePlus } from 'lucide-react';
import { useEffect, useState } from 'react';
import type { BusinessDataList } from '@/api/businesses';
import { Note } from '@/components/Note';
import { PillButton } from '@/components/PillButton';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { memberValue } from '@/core/memberValue';
import { useObservable } from '@/core/observable';
import { thisBusinessId } from '@/core/ownBusiness';
import { Pref } from '@/core/Pref';
import { textOf } from '@/core/record';
import { showDialog } from '@/navigation/RouteGenerator';
import styles from './BusinessAboutTab.module.css';
import { ClaimBusiness } from './ClaimBusiness';

/** The businesses that the member has claimed since the app was started. The back end doesn't tell which these are. */
const claimed = memberValue<readonly string[]>([]);

/** Invites members of the community who have no business to claim one that nobody has. */
export function ClaimBox({ business }: { business: BusinessDataList }) {
  const ownBusinessId = useObservable(thisBusinessId);
  const claimedIds = useObservable(claimed);
  const [isCommunityPerson, setCommunityPerson] = useState(false);
  useEffect(() => {
    // The stored flag arrives later, so the first render shows nothing. It is read once per mount,
    // and '1' alone counts as yes.
    void Pref.getString(Pref.isCommunityPerson).then((flag) => setCommunityPerson(flag === '1'));
  }, []);
  // All three must hold: a community member, no business of their own, and no owner here.
  if (!isCommunityPerson || ownBusinessId !== '' || textOf(business.user_id) !== '') return null;

  const id = textOf(business.id);
  if (claimedIds.includes(id)) {
    return (
      <Note>
        {label('app_str_claim_in_progress', 'You have claimed this business. The club is checking your document.')}
      </Note>
    );
  }
  // The list is read at the time of the reply, not from the render, so a claim made in between
  // isn't lost. A refusal shows its message but leaves the offer standing.
  function tell(status: number, message: string): void {
    if (status === 1) claimed.set([...claimed.value, id]);
    MyApp.showSnackBar(message);
  }
  return (
    <div className={styles.claim}>
      {label('app_str_claim_this_business', 'Claim this business')}
      <PillButton Icon={CirclePlus} onClick={() => showDialog(<ClaimBusiness entityId={id} onResult={tell} />)}>
        {label('app_str_claim', 'Claim')}
      </PillButton>
    </div>
  );
}
