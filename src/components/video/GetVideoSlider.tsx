import { CirclePlay } from 'lucide-react';
import { label } from '@/core/LanguageLabels';
import { type Loose, textOf } from '@/core/record';
import { Styles } from '@/core/Styles';
import { HtmlText } from '../html/HtmlText';
import { Picture } from '../Picture';
import { CardSlider } from './CardSlider';
import styles from './CardSlider.module.css';

interface Video {
  id: Loose;
  title?: Loose;
  description?: Loose;
  thumbnail_url?: Loose;
}

interface GetVideoSliderProps {
  videos: readonly Video[] | null | undefined;
  /** Opens the player with this video. */
  onOpen: (videoId: string) => void;
}

/** The videos of a business or a place. */
export function GetVideoSlider({ videos, onOpen }: GetVideoSliderProps) {
  return (
    <CardSlider items={videos} onOpen={({ id }) => onOpen(textOf(id))}>
      {({ title, description, thumbnail_url }) => (
        <>
          <span className={styles.preview}>
            {textOf(thumbnail_url) && <Picture src={textOf(thumbnail_url)} />}
            <CirclePlay size={60} className={styles.play} />
          </span>
          <span className={styles.title} style={Styles.largeBoldText()}>
            {textOf(title) || label('app_str_marketplace_video', 'Video')}
          </span>
          <HtmlText html={textOf(description)} noLinks className={styles.description} />
        </>
      )}
    </CardSlider>
  );
}
