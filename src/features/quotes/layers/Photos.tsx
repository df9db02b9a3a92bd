/*
 * Draws the two photos that can lie on the quote: the member's portrait, placed and shaped by the
 * template's look, and a picked photo, which can be moved. Both get their size through style from
 * the parent and carry the same remove button. Neither changes the draft itself, but reports a
 * removal or a move upwards.
 */
import { X } from 'lucide-react';
import type { CSSProperties } from 'react';
import { Picture } from '@/components/Picture';
import { usePictureAddress } from '@/components/pictures/usePictureAddress';
import { RoundButton } from '@/components/RoundButton';
import { label } from '@/core/LanguageLabels';
import { profileImage, username } from '@/core/member';
import { useObservable } from '@/core/observable';
import type { Place } from './draft';
import type { TemplateLook } from './layout';
import { Movable } from './Movable';
import styles from './Photos.module.css';

interface RemovableProps {
  onRemove: () => void;
}

/**
 * The spoken name joins the action and the photo, as in "Remove: Your photo", since both photos
 * can be on the picture at once and their buttons would otherwise sound alike.
 */
function RemoveButton({ name, onRemove }: RemovableProps & { name: string }) {
  return (
    <span className={styles.remove} data-not-captured>
      <RoundButton icon={<X />} name={`${label('app_str_remove', 'Remove')}: ${name}`} onClick={onRemove} />
    </span>
  );
}

interface PortraitProps extends RemovableProps {
  look: TemplateLook;
  style: CSSProperties;
}

/** How far the member's photo stands from the picture's left edge. */
const LEFT = { left: '4%', center: '36%', right: '70%' };

/** The member's own photo, in the shape that the template wants. */
export function QuotePortrait({ look, style, onRemove }: PortraitProps) {
  const { side, isSquare, footer, names } = look;
  const address = useObservable(profileImage);
  const isKnown = useObservable(username) !== '';
  // In the middle even a square look gets a circle, bordered in the footer's colour. The backdrop
  // depends on isSquare alone, so a square look in the middle has both the circle and the
  // backdrop.
  const isRound = !isSquare || side === 'center';
  const name = label('app_str_profile_photo', 'Your photo');
  // This return has to stay below the hooks, which React must meet in the same order before and
  // after the username arrives.
  if (!isKnown) return null;
  return (
    <div className={styles.portrait} style={{ ...style, left: LEFT[side] }}>
      {isSquare && <i className={styles.backdrop} style={{ background: names }} />}
      <Picture
        className={isRound ? styles.circle : styles.square}
        style={isRound ? { borderColor: footer } : {}}
        src={address}
        alt={name}
      />
      <RemoveButton name={name} onRemove={onRemove} />
    </div>
  );
}

interface PickedPhotoProps extends RemovableProps {
  photo: File;
  style: CSSProperties;
  place: Place | undefined;
  onMove: (place: Place) => void;
}

/** A photo that the member has added. */
export function PickedPhoto({ photo, style, place, onMove, onRemove }: PickedPhotoProps) {
  const name = label('app_str_btn_photo', 'Photo');
  return (
    <Movable className={styles.picked} name={name} style={style} place={place} onMove={onMove}>
      <img className={styles.square} src={usePictureAddress(photo) || undefined} alt={name} draggable={false} />
      <RemoveButton name={name} onRemove={onRemove} />
    </Movable>
  );
}
