import type { CSSProperties, ReactNode, Ref } from 'react';
import { Picture } from '@/components/Picture';
import { useAppSize } from '@/components/useAppSize';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import styles from './GroupCard.module.css';

interface GroupCardProps {
  ref: Ref<HTMLDivElement>;
  /** Sets how far down the group's name (`--name-top`) and the member's id (`--id-top`) stand. */
  className: string | undefined;
  /** The picture behind the card. If the group has none, that of the app. */
  template: string;
  logo: string;
  groupId: string;
  groupName: string;
  memberId: string;
  photo: string;
  name: string;
  /** Stands below the member's id, at the left of their photo. */
  belowId?: ReactNode;
  /** Stands at the right of their photo. */
  end: ReactNode;
  /** What the card says below the member's name. */
  children: ReactNode;
}

/** A group's card of a member, on view and as the picture that is saved and shared. */
export function GroupCard({ ref, className, template, children, ...shown }: GroupCardProps) {
  const { logo, groupId, groupName, memberId, photo, name, belowId, end } = shown;
  const { width, height } = useAppSize();
  const isTall = height >= 800;
  const sizes = {
    '--w': `${width}px`,
    '--h': `${height}px`,
    '--logo': isTall ? 0.25 : 0.22,
    '--photo': isTall ? 0.28 : 0.25,
  } as CSSProperties;
  return (
    <div ref={ref} data-card className={`${styles.card} ${className}`} style={sizes}>
      <Picture className={styles.template} src={template} fallback={AssetPath.group_id_template} />
      <div className={styles.group}>
        <Picture className={styles.logo} src={logo} fallback={AssetPath.dummy_profile} />
        <p className={groupName.length < 15 ? styles.shortName : ''}>{groupName}</p>
      </div>
      <div className={styles.member}>
        <div>
          <p>
            {label('app_str_card_id', 'ID')}: {memberId}-{groupId}
          </p>
          {belowId}
        </div>
        <Picture className={styles.photo} src={photo} fallback={AssetPath.dummy_profile} />
        <div>{end}</div>
        <p>{name}</p>
      </div>
      <div>{children}</div>
    </div>
  );
}
