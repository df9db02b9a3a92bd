import { Ellipsis } from 'lucide-react';
import type { ReactNode } from 'react';
import type { Post } from '@/api/posts';
import { Picture } from '@/components/Picture';
import { RoundButton } from '@/components/RoundButton';
import { RowIcon } from '@/components/RowIcon';
import { AssetPath } from '@/core/AssetPath';
import { agoText } from '@/core/ages';
import { choiceText } from '@/core/choiceText';
import { label } from '@/core/LanguageLabels';
import { memberName } from '@/core/memberName';
import styles from './PostHeader.module.css';
import type { PostActions } from './usePostActions';

interface PostHeaderProps {
  post: Post;
  /** The author's name; empty once they have left the club. */
  name: string;
  actions: PostActions;
  /** What a tap beside the names opens. */
  opens: 'author' | 'business';
  /** The tagged members, after the author's name. */
  tagged?: ReactNode;
  onMenu?: () => void;
}

/** The author of the post, the business that it is for, and its age. */
export function PostHeader({ post, name, actions, opens, tagged, onMenu }: PostHeaderProps) {
  const { user, business_id, business_name, category, created_at_diff } = post;
  return (
    <header className={styles.header} data-opens={opens}>
      <Picture src={user.profile_url} fallback={AssetPath.dummy_profile} className={styles.photo} />
      <div className={styles.lines}>
        <h2>
          <Name className={styles.author} onClick={user.id !== '' && actions.openAuthor}>
            {memberName(name)}
          </Name>
        </h2>
        {tagged}
        {business_name !== '' && (
          <Name className={styles.business} onClick={business_id !== '' && actions.openBusiness}>
            {business_name}
          </Name>
        )}
        <p className={styles.age}>
          {category !== '' && <span className={styles.category}>{choiceText(category)}</span>}
          {agoText(created_at_diff)}
        </p>
      </div>
      {onMenu && (
        <RoundButton
          icon={<RowIcon Icon={Ellipsis} size={14} />}
          iconColor="inherit"
          name={label('app_str_options', 'Options')}
          onClick={onMenu}
        />
      )}
    </header>
  );
}

interface NameProps {
  className?: string;
  onClick: false | (() => void);
  children: string;
}

/** A name. It is a button if it opens something. */
function Name({ className, onClick, children }: NameProps) {
  if (!onClick) return <span className={className}>{children}</span>;
  return (
    <button type="button" className={className} onClick={onClick}>
      {children}
    </button>
  );
}
