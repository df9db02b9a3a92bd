import { ImagePlus } from 'lucide-react';
import { label } from '@/core/LanguageLabels';
import styles from './CreatePost.module.css';
import { type PostingGroup, startPost } from './startPost';

export interface CreatePostProps {
  /** The group that the post is for. Without one, it is for everybody. */
  group?: PostingGroup;
  /** Called after the member has posted. The home feed loads anew by itself. */
  onPosted?: () => void;
}

/** The button to write a post. */
export const CreatePost = ({ group, onPosted }: CreatePostProps) => (
  <button type="button" className={styles.create} onClick={() => startPost(group, onPosted)}>
    <span>
      <strong>{label('app_str_home_tab_create_post', 'Create post')}</strong>
      {label('app_str_upload_photo_or_desc', 'Upload photo or description...')}
    </span>
    <ImagePlus size={26} />
  </button>
);
