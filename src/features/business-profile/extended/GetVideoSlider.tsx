/*
 * Draws videos as cards with a thumbnail, a title and a description. Nothing plays here: a tap
 * opens the page that loads the video by its id and plays it.
 */
import { CirclePlay } from 'lucide-react';
import { HtmlText } from '@/components/html/HtmlText';
import { Picture } from '@/components/Picture';
import { label } from '@/core/LanguageLabels';
import { type Loose, textOf } from '@/core/record';
import { useOpenPage } from '@/navigation/hooks';
import { PlayVideoScreen } from '..';
import { CardSlider, SliderCard } from './CardSlider';
import styles from './GetVideoSlider.module.css';

/**
 * The id is the one value a card must have. Without a title the card is called "Video" in the
 * member's language, and without a thumbnail the play icon stands alone.
 */
interface Video {
  id: Loose;
  title?: Loose;
  description?: Loose;
  thumbnail_url?: Loose;
}

/** The videos of a business or a place, one card at a time. */
export function GetVideoSlider({ videos }: { videos: readonly Video[] | null | undefined }) {
  const openPage = useOpenPage();
  const open = ({ id }: Video) => openPage(<PlayVideoScreen videoId={textOf(id)} />);
  // The description is drawn with noLinks, as a tap on the card is there to open the video.
  return (
    <CardSlider items={videos} onOpen={open}>
      {({ title, description, thumbnail_url }) => (
        <SliderCard
          picture={
            <>
              {textOf(thumbnail_url) && <Picture className={styles.thumbnail} src={textOf(thumbnail_url)} />}
              <CirclePlay size={60} className={styles.play} />
            </>
          }
          title={textOf(title) || label('app_str_marketplace_video', 'Video')}
        >
          <HtmlText html={textOf(description)} noLinks className={styles.description} />
        </SliderCard>
      )}
    </CardSlider>
  );
}
