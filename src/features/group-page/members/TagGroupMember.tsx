/*
 * Lets members be ticked in search results and keeps the choice while the search text changes. The
 * state starts from the tags given at the beginning; checkboxes and the chips above the results
 * both go through toggle, which stores the new choice and reports it at once. There is no separate
 * step to confirm.
 */
import { X } from 'lucide-react';
import { useState } from 'react';
import type { SuggestData } from '@/api/groupPage';
import { Portrait } from '@/components/Portrait';
import { RoundButton } from '@/components/RoundButton';
import { SidewaysRow } from '@/components/SidewaysRow';
import { label } from '@/core/LanguageLabels';
import { lightHaptic } from '@/platform/device';
import { MemberSearch } from './MemberSearch';
import styles from './TagGroupMember.module.css';

interface TagGroupMemberProps {
  siteId: string;
  tagged: readonly SuggestData[];
  /** Called with the whole choice after every change. */
  onTag: (members: SuggestData[]) => void;
}

/** The page on which the author of a post tags members of the group. */
export function TagGroupMember({ siteId, tagged, onTag }: TagGroupMemberProps) {
  // Only the first render reads tagged. Later changes of the prop don't reach the choice.
  const [chosen, setChosen] = useState(tagged);
  // Compares ids, since a search result is a different object from the one chosen earlier.
  const isChosen = ({ id }: SuggestData) => chosen.some((one) => one.id === id);
  function toggle(member: SuggestData): void {
    // Makes a new array either way. Toggling 115 in [115] gives [], and toggling 102 then gives
    // [102]; new members go to the end, so the order is that of choosing.
    const choice = isChosen(member) ? chosen.filter(({ id }) => id !== member.id) : [...chosen, member];
    setChosen(choice);
    onTag(choice);
  }
  function remove(member: SuggestData): void {
    void lightHaptic();
    // Chips exist for chosen members only, so this toggle takes the member out.
    toggle(member);
  }
  return (
    <MemberSearch siteId={siteId} top={chosen.length > 0 && <Chosen members={chosen} onRemove={remove} />}>
      {(member) => (
        <label className={styles.found}>
          <Portrait src={member.profile_url} />
          <span>{member.name}</span>
          <input type="checkbox" checked={isChosen(member)} onChange={() => toggle(member)} />
        </label>
      )}
    </MemberSearch>
  );
}

interface ChosenProps {
  members: readonly SuggestData[];
  onRemove: (member: SuggestData) => void;
}

const Chosen = ({ members, onRemove }: ChosenProps) => (
  <SidewaysRow className={styles.chosen}>
    {members.map((member) => (
      <div key={member.id} className={styles.chip}>
        <Portrait src={member.profile_url} />
        <span>{member.name}</span>
        <RoundButton
          icon={<X />}
          name={`${label('app_str_remove', 'Remove')}: ${member.name}`}
          onClick={() => onRemove(member)}
        />
      </div>
    ))}
  </SidewaysRow>
);
