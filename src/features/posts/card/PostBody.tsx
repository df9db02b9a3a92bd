import { Download, FileText } from 'lucide-react';
import type { Post } from '@/api/posts';
import { addresses } from '@/components/pictures/showPictures';
import { ReadMore } from '@/components/ReadMore';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { picturesOf } from '../store';
import { CustomCollagePhotos } from './CustomCollagePhotos';
import styles from './PostBody.module.css';
import type { PostActions } from './usePostActions';
import type { PostText } from './usePostText';

interface PostBodyProps {
  post: Post;
  text: PostText;
  actions: PostActions;
  /** Whether all of the text shows at once. Otherwise it is folded. */
  isWhole?: boolean;
}

/** The text of a post, and the files that its author has added. */
export function PostBody({ post, text, actions, isWhole }: PostBodyProps) {
  const { content, documents } = post;
  const pictures = addresses(picturesOf(post));
  return (
    <>
      {text.shown !== '' && (
        <div className={styles.text}>
          {isWhole ? (
            text.shown
          ) : (
            // Another text after an edit is folded again. A translation leaves it as it is.
            <ReadMore key={content} lines={2}>
              {text.shown}
            </ReadMore>
          )}
        </div>
      )}
      <Translation text={text} />
      {documents.map(({ url, full_url }) => (
        <button key={url} type="button" className={styles.document} onClick={() => actions.openDocument(full_url)}>
          <FileText size={20} />
          <span>{url.replace('post/document/', '')}</span>
          <Download size={20} />
        </button>
      ))}
      {pictures.length > 0 && (
        <div className={styles.pictures}>
          <CustomCollagePhotos images={pictures} />
        </div>
      )}
    </>
  );
}

/**
 * Says whether the text is translated, and changes between the original and the translation. Its place stays free while
 * the translation is on its way.
 */
function Translation({ text: { source, toggle } }: { text: PostText }) {
  if (!source) return null;
  return (
    <div className={styles.translation}>
      {source !== 'awaited' && (
        <button type="button" onClick={toggle}>
          {source === 'translation' ? label('app_str_original', 'Original') : label('app_str_translate', 'Translate')}
        </button>
      )}
      {source === 'translation' && (
        <span>
          {label('app_str_translated_by', 'Translated by')}
          <img src={AssetPath.google_logo} alt="Google" width={43} height={14} />
        </span>
      )}
    </div>
  );
}
