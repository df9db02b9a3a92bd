import { BLOOD_GROUPS } from '@/api/bloodDonors';
import { Chip, Chips } from '@/components/Chip';
import { label } from '@/core/LanguageLabels';
import styles from './BloodGroups.module.css';

export const ALL = 'All';

interface BloodGroupsProps {
  /** One of the groups, `ALL`, or "" for none marked. */
  chosen: string;
  onChoose: (chosen: string) => void;
}

/** Narrows the list to a blood group. A tap on the marked one takes its mark away. */
export function BloodGroups({ chosen, onChoose }: BloodGroupsProps) {
  return (
    <fieldset className={styles.groups} aria-label={label('app_str_blood_group', 'Blood Group')}>
      <Chips>
        {[ALL, ...BLOOD_GROUPS].map((group) => (
          <Chip key={group} isChosen={group === chosen} onClick={() => onChoose(group === chosen ? '' : group)}>
            {group === ALL ? label('app_str_all', 'All') : group}
          </Chip>
        ))}
      </Chips>
    </fieldset>
  );
}
