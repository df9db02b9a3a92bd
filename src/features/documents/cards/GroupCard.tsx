import type { CSSProperties, ReactNode, Ref } from 'react';
import { Picture } from '@/components/Picture';
import { useAppSize } from '@/components/useAppSize';
import { AssetPath } from '@/core/AssetPath';
import styles from './GroupCard.module.css';

interface GroupCardProps {
  ref: Ref<HTMLDivElement>;
  /** The picture behind it; where the group has none, the app's own. */
  template: string;
  logo: string;
  groupName: string;
  photo: string;
  name: string;
  /** Stand at the left and at the right of the member's photo. */
  start: ReactNode;
  end: ReactNode;
  /** What the card says below the member's name. */
  children: ReactNode;
}

/** A group's card of a member, on view and as the picture that is saved and shared. */
export function GroupCard({ ref, template, logo, groupName, photo, name, start, end, children }: GroupCardProps) {
  const { width, height } = useAppSize();
  const isTall = height >= 800;
  const sizes = {
    '--w': `${width}px`,
    '--h': `${height}px`,
    '--logo': isTall ? 0.25 : 0.22,
    '--photo': isTall ? 0.28 : 0.25,
  } as CSSProperties;
  return (
    <div ref={ref} className={styles.card} style={sizes}>
      <Picture className={styles.template} src={template} fallback={AssetPath.group_id_template} />
      <div className={styles.group}>
        <Picture className={styles.logo} src={logo} fallback={AssetPath.dummy_profile} />
        <p className={groupName.length < 15 ? styles.shortName : ''}>{groupName}</p>
      </div>
      <div className={styles.member}>
        <div>{start}</div>
        <Picture className={styles.photo} src={photo} fallback={AssetPath.dummy_profile} />
        <div>{end}</div>
        <p>{name}</p>
      </div>
      <div className={styles.details}>{children}</div>
    </div>
  );
}

/** Who the member is in the group, as both cards write it. */
export const idOf = (memberId: string, groupId: string): string => `${memberId}-${groupId}`;
