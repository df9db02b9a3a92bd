/*
 * Loads one video by its id and plays it, with its text and a list of related videos below. A tap
 * on a related video opens this same page with the other id, so a member can go on from video to
 * video.
 */
import { ask } from '@/api/ask';
import { getVideoById, type VideoData } from '@/api/entities';
import { HtmlText } from '@/components/html/HtmlText';
import { LoadedPage } from '@/components/LoadedPage';
import { Parts } from '@/components/Parts';
import { Picture } from '@/components/Picture';
import { Bar, CustomShimmer } from '@/components/placeholders/CustomShimmer';
import { LoadBusinessListing } from '@/components/placeholders/placeholders';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { VideoPlayer } from '@/components/video/VideoPlayer';
import { label } from '@/core/LanguageLabels';
import { useOpenPage } from '@/navigation/hooks';
import styles from './PlayVideoScreen.module.css';

/** Plays a video of a place or a person, with others like it below. */
export function PlayVideoScreen({ videoId }: { videoId: string }) {
  // The id is also the key of the load. What ask throws is left to useLoad, and LoadedPage draws
  // the outcome.
  const page = useLoad(videoId, async () => (await ask(getVideoById, { id: videoId })).data);
  // The bar says "Video" from the start, as the video's own title comes with the reply and is
  // shown under the player.
  return (
    <Screen title={label('app_str_marketplace_video', 'Video')}>
      <LoadedPage page={page} placeholder={<LoadVideo />}>
        {({ video_url, title, description, created_at, relatedVideos }) => (
          <>
            <VideoPlayer address={video_url} autoPlay />
            <div className={styles.about}>
              <h2>{title}</h2>
              <HtmlText html={description} />
              <small>{created_at}</small>
            </div>
            <Parts items={relatedVideos}>
              {(shown) => (
                <ul>
                  {shown.map((video) => (
                    <li key={video.id}>
                      <RelatedVideo video={video} />
                    </li>
                  ))}
                </ul>
              )}
            </Parts>
          </>
        )}
      </LoadedPage>
    </Screen>
  );
}

/**
 * The bar has the shape of a 16:9 video, so that the space at the top is already taken while the
 * video's data loads.
 */
const LoadVideo = () => (
  <>
    <CustomShimmer>
      <Bar ratio={16 / 9} />
    </CustomShimmer>
    <LoadBusinessListing />
  </>
);

/**
 * The whole row is one button. HTML allows no links inside a button, so the description is drawn
 * with noLinks.
 */
function RelatedVideo({ video: { id, thumbnail_url, title, description, created_at } }: { video: VideoData }) {
  const openPage = useOpenPage();
  return (
    <button type="button" className={styles.related} onClick={() => openPage(<PlayVideoScreen videoId={id} />)}>
      <Picture src={thumbnail_url} />
      <span>
        <strong>{title}</strong>
        <HtmlText html={description} noLinks className={styles.description} />
        <small>{created_at}</small>
      </span>
    </button>
  );
}
