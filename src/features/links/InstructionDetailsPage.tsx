/*
 * Shows one instruction on a screen of its own, as a paragraph or as a picture, depending on
 * `kind`.
 */
import { Picture } from '@/components/Picture';
import { Screen } from '@/components/Screen';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import styles from './instructions.module.css';

interface InstructionDetailsPageProps {
  /**
   * Read only for the kind "image".
   */
  fullUrl: string;
  kind: 'text' | 'image';
  /**
   * For "text" the paragraph itself, for "image" the alternative text of the picture.
   */
  text: string;
}

/** The text or the picture that the club's office wants every member to see. */
export function InstructionDetailsPage({ fullUrl, kind, text }: InstructionDetailsPageProps) {
  return (
    <Screen title={label('app_str_details', 'Details')}>
      {kind === 'text' ? (
        <p className={styles.text}>{text}</p>
      ) : (
        <div className={styles.picture}>
          <Picture src={fullUrl} fallback={AssetPath.group_default} alt={text} />
        </div>
      )}
    </Screen>
  );
}
