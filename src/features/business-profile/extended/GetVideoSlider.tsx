import { CirclePlay } from 'lucide-react';
import { HtmlText } from '@/components/html/HtmlText';
import { Picture } from '@/components/Picture';
import { CardSlider } from '@/components/video/CardSlider';
import styles from '@/components/video/CardSlider.module.css';
import { label } from '@/core/LanguageLabels';
import { type Loose, textOf } from '@/core/record';
import { Styles } from '@/core/Styles';
import { useOpenPage } from '@/navigation/hooks';
import { PlayVideoScreen } from '..';

interface Video {
  id: Loose;
  title?: Loose;
  description?: Loose;
  thumbnail_url?: Loose;
}

/** The videos of a business or a place. */
export function GetVideoSlider({ videos }: { videos: readonly Video[] | null | undefined }) {
  const openPage = useOpenPage();
  const open = ({ id }: Video) => openPage(<PlayVideoScreen videoId={textOf(id)} />);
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
