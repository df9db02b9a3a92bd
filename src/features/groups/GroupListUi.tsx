import { Globe, Lock, User, UsersRound } from 'lucide-react';
import { useId } from 'react';
import type { GroupingListData } from '@/api/groups';
import { ActionButton } from '@/components/ActionButton';
import { Fact } from '@/components/Fact';
import { Picture } from '@/components/Picture';
import { RowButton } from '@/components/RowButton';
import { AssetPath } from '@/core/AssetPath';
import { choiceText } from '@/core/choiceText';
import { label } from '@/core/LanguageLabels';
import { Strings } from '@/core/Strings';
import styles from './GroupListUi.module.css';

interface GroupListUiProps {
  group: Pick<GroupingListData, 'logo' | 'name' | 'asset_type' | 'visibility' | 'totalMembers'>;
  actionText: string;
  /** Runs after a tap on the button. If it returns a promise, the button is off until that has ended. */
  onAction: () => unknown;
  onOpen: () => void;
  /** Whether the check box before the group is ticked. Without a value there is no box. */
  isSelected?: boolean;
  onSelect?: (isSelected: boolean) => void;
}

/** A group in a list. A tap anywhere but on its button opens it, or ticks it where groups are chosen. */
export function GroupListUi({ group, actionText, onAction, onOpen, isSelected, onSelect }: GroupListUiProps) {
  const id = useId();
  const { logo, visibility, totalMembers } = group;
  const name = Strings.toCapitalize(group.name);
  const isPrivate = visibility === 'Private';
  const privacy = isPrivate ? label('app_str_private1', 'Private') : label('app_str_public1', 'Public');
  const members = totalMembers === 1 ? label('app_str_member', 'Member') : label('app_str_members', 'Members');
  return (
    <article className={styles.row}>
      {onSelect && (
        <label className={styles.choice}>
          <input
            type="checkbox"
            aria-label={name}
            checked={isSelected}
            onChange={({ target }) => onSelect(target.checked)}
          />
        </label>
      )}
      <RowButton className={styles.group} onClick={onOpen}>
        <Picture className={styles.logo} src={logo} fallback={AssetPath.group_default} />
        <span className={styles.texts}>
          <span id={id} className={styles.name}>
            {name}
          </span>
          <Fact Icon={UsersRound} text={choiceText(group.asset_type.name)} />
          <span className={styles.facts}>
            <Fact Icon={isPrivate ? Lock : Globe} text={privacy} />
            <Fact Icon={User} text={`${totalMembers} ${members}`} />
          </span>
        </span>
      </RowButton>
      <ActionButton className={styles.action} aria-describedby={id} onClick={onAction}>
        {actionText}
      </ActionButton>
    </article>
  );
}
