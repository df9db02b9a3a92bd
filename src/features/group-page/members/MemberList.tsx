/*
 * Draws a member's photo, name and two further lines, with buttons to edit and remove unless the
 * row is read-only. It keeps no state and leaves both actions to its caller. The button names
 * include the member's name, which tells the buttons of different rows apart.
 */
import { Pencil, X } from 'lucide-react';
import { IconButton } from '@/components/IconButton';
import { Portrait } from '@/components/Portrait';
import { label } from '@/core/LanguageLabels';
import styles from './MemberList.module.css';

interface MemberListProps {
  name: string;
  secondLine: string;
  thirdLine: string;
  photoUrl: string;
  /** Hides both buttons. */
  isReadOnly?: boolean;
  /**
   * May return anything, a promise too: the result is ignored, and the click event isn't passed
   * on.
   */
  onEdit: () => unknown;
  onRemove: () => unknown;
}

/** One member on the management page of a group. */
export function MemberList(props: MemberListProps) {
  const { name, secondLine, thirdLine, photoUrl, isReadOnly, onEdit, onRemove } = props;
  return (
    <div className={styles.member}>
      <Portrait src={photoUrl} className={styles.photo} />
      <div className={styles.lines}>
        <p>{name}</p>
        <p>{secondLine}</p>
        <p>{thirdLine}</p>
      </div>
      {!isReadOnly && (
        <>
          <IconButton name={`${label('app_str_edit', 'Edit')}: ${name}`} onClick={() => onEdit()}>
            <Pencil size={17} />
          </IconButton>
          <IconButton name={`${label('app_str_remove', 'Remove')}: ${name}`} onClick={() => onRemove()}>
            <X size={19} />
          </IconButton>
        </>
      )}
    </div>
  );
}
