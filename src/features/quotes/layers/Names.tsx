import { useLoad } from '@/components/useLoad';
import { useRenewed } from '@/components/useRenewed';
import { username } from '@/core/member';
import { useObservable } from '@/core/observable';
import { thisBusinessId } from '@/core/ownBusiness';
import { Pref, storedText } from '@/core/Pref';
import { Styles } from '@/core/Styles';
import { refreshBusiness } from '@/features/dashboard/shared';
import type { Draft } from './draft';
import { namesOn, type TemplateLook } from './layout';
import { Movable } from './Movable';
import styles from './Names.module.css';

interface NamesProps {
  look: TemplateLook;
  /** Shown in place of the member's business. */
  groupName: string;
  moved: Draft['moved'];
  onMove: (moved: Draft['moved']) => void;
}

/**
 * The names of the member and their business, once they are known. A long name pushes the one below it down, and both
 * up if they reach the end of the picture.
 */
export function Names({ look, groupName, moved, onMove }: NamesProps) {
  const user = useObservable(username);
  const stored = () => storedText(Pref.businessName);
  // Another device may have changed the name, which is about to be printed.
  const load = () => refreshBusiness().then(stored, stored);
  const { data: ownBusiness, reload } = useLoad(useObservable(thisBusinessId), load, { stored });
  useRenewed(reload);
  if (user === '' || ownBusiness === null) return null;

  const texts = { user, business: groupName || ownBusiness };
  const fonts = { user: Styles.quotesUserNameText(), business: Styles.quotesBusinessNameText() };
  return namesOn(look.side, { ...texts, ownBusiness }).map(({ x, names }) => {
    const shown = names.filter(({ name }) => texts[name] !== '');
    const standing = shown.filter(({ name }) => !moved[name]);
    return (
      <div key={x} className={styles.column} data-side={look.side}>
        <i style={{ flexBasis: `${standing[0]?.y ?? 0}%` }} />
        {shown.map(({ name, y }) => {
          const next = standing[standing.findIndex((one) => one.name === name) + 1];
          return (
            <Movable
              key={name}
              className={styles.name}
              name={texts[name]}
              style={moved[name] ? {} : { marginLeft: `${x}%`, minHeight: next && `${next.y - y}%` }}
              place={moved[name]}
              onMove={(place) => onMove({ [name]: place })}
            >
              <p style={{ ...fonts[name], color: look.names }}>{texts[name]}</p>
            </Movable>
          );
        })}
      </div>
    );
  });
}
