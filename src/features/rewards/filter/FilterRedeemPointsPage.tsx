import { useState } from 'react';
import type { Arguments } from '@/api/operation';
import type { rewardActivityList } from '@/api/rewards';
import { CustomCategoryItem } from '@/components/CustomCategoryItem';
import { PillButton } from '@/components/PillButton';
import { Screen } from '@/components/Screen';
import { label } from '@/core/LanguageLabels';
import { Strings } from '@/core/Strings';
import { useClose } from '@/navigation/hooks';
import { Categories } from './Categories';
import styles from './FilterRedeemPointsPage.module.css';

/** The keys that narrow and sort the list of offers. An empty text does neither. */
export type RewardsFilterCriteria = Arguments<typeof rewardActivityList.keys>;
export const noFilter: RewardsFilterCriteria = { category_id: '', sub_category_id: '', time_sort: '', point_sort: '' };

/** The page to narrow and sort the offers for points. Closes with the criteria once they are to be applied. */
export function FilterRedeemPointsPage({ applied }: { applied: RewardsFilterCriteria }) {
  const close = useClose<RewardsFilterCriteria>();
  const [criteria, setCriteria] = useState(applied);
  const change = (changes: Partial<RewardsFilterCriteria>) => setCriteria({ ...criteria, ...changes });
  const [section, setSection] = useState(0);
  const sections = [
    label('app_str_categories', 'Categories'),
    label('app_str_time', 'Time'),
    Strings.getFirstLatterCap(label('app_str_points', 'points')),
  ];
  return (
    <Screen
      title={label('app_str_filter_redeem_points_offers', 'Filter Redeem Points Offers')}
      actions={
        <PillButton isFilled className={styles.apply} onClick={() => close(criteria)}>
          {label('app_str_apply', 'Apply')}
        </PillButton>
      }
    >
      <div className={styles.page}>
        <div className={styles.sections}>
          <h2>{label('app_str_filters', 'Filters')}</h2>
          {sections.map((name, index) => (
            <button type="button" key={name} aria-pressed={index === section} onClick={() => setSection(index)}>
              {name}
            </button>
          ))}
        </div>
        <div className={styles.choices}>
          {section === 0 && <Categories selected={criteria.sub_category_id} onSelect={change} />}
          {section === 1 && (
            <Choice
              options={[
                ['latest_offer', label('app_str_latest_offers', 'Latest Offers')],
                ['expire_soon', label('app_str_expiring_soon', 'Expiring Soon')],
              ]}
              selected={criteria.time_sort}
              onSelect={(time_sort) => change({ time_sort })}
            />
          )}
          {section === 2 && (
            <Choice
              options={[
                ['more', label('app_str_more_points', 'More Points')],
                ['less', label('app_str_less_points', 'Less Points')],
              ]}
              selected={criteria.point_sort}
              onSelect={(point_sort) => change({ point_sort })}
            />
          )}
        </div>
      </div>
    </Screen>
  );
}

interface ChoiceProps<Option extends string> {
  options: readonly (readonly [Option, name: string])[];
  selected: Option | '';
  onSelect: (option: Option | '') => void;
}

/** Options, of which one at most is chosen: another tap on it takes the choice back. */
function Choice<Option extends string>({ options, selected, onSelect }: ChoiceProps<Option>) {
  return options.map(([option, name]) => (
    <CustomCategoryItem
      key={option}
      name={name}
      isSelected={option === selected}
      onClick={() => onSelect(option === selected ? '' : option)}
    />
  ));
}
