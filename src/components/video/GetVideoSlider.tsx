/*
 * Draws videos as the cards of a slider, each with a preview, a title and a description. Choosing
 * a card opens the video's own screen on the page stack. The fields are loosely typed, so each
 * goes through `textOf` before it is drawn or handed on.
 */
import { CirclePlay } from 'lucide-react';
import { label } from '@/core/LanguageLabels';
import { type Loose, textOf } from '@/core/record';
import { Styles } from '@/core/Styles';
import { PlayVideoScreen } from '@/features/business-profile';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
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

/** The videos of a business or a place. */
export function GetVideoSlider({ videos }: { videos: readonly Video[] | null | undefined }) {
  const stack = useStack();
  const open = ({ id }: Video) => RouteGenerator.newPageWithouName(stack, <PlayVideoScreen videoId={textOf(id)} />);
  // Without a thumbnail, the preview holds the play sign alone, and an empty title gives way to
  // the label for 'Video'. Both checks look at the result of `textOf`, not at the raw field.
  return (
    <CardSlider items={videos} onOpen={open}>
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
