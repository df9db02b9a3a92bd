import { Play } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { useOnTop } from '@/navigation/hooks';
import { isIOS, isPhone } from '@/platform/device';
import { showInAppBrowser } from '@/platform/inAppBrowser';
import { Picture } from '../Picture';
import styles from './VideoPlayer.module.css';
import { youtubeId } from './youtube';

interface VideoPlayerProps {
  /** A video file, or a link to a YouTube video. */
  address: string;
  autoPlay?: boolean;
  muted?: boolean;
}

/** Plays a video with the usual controls. It stops when something covers its page. */
export function VideoPlayer({ address, ...options }: VideoPlayerProps) {
  const id = youtubeId(address);
  // YouTube's player refuses to start without the address of its page, and the app on an iPhone sends none.
  if (id && isPhone && isIOS) return <YoutubePicture id={id} />;
  if (id) return <YoutubePlayer key={id} id={id} {...options} />;
  return <FilePlayer key={address} address={address} {...options} />;
}

function FilePlayer({ address, autoPlay, muted }: VideoPlayerProps) {
  const [failed, setFailed] = useState(address === '');
  const video = useRef<HTMLVideoElement>(null);
  const onTop = useOnTop();
  useEffect(() => {
    if (!onTop) video.current?.pause();
  }, [onTop]);
  if (failed) return <Unplayable />;
  return (
    <video
      ref={video}
      className={styles.player}
      src={address}
      controls
      playsInline
      // In Android's web view, the button for full screen does nothing.
      controlsList={isPhone && !isIOS ? 'nofullscreen' : undefined}
      preload="metadata"
      autoPlay={autoPlay}
      muted={muted}
      onError={() => setFailed(true)}
    />
  );
}

const YOUTUBE = 'https://www.youtube-nocookie.com';

function YoutubePlayer({ id, autoPlay, muted }: Omit<VideoPlayerProps, 'address'> & { id: string }) {
  const frame = useRef<HTMLIFrameElement>(null);
  const onTop = useOnTop();
  useEffect(() => {
    if (!onTop) frame.current?.contentWindow?.postMessage('{"event":"command","func":"pauseVideo","args":[]}', YOUTUBE);
  }, [onTop]);
  const options = new URLSearchParams({
    enablejsapi: '1',
    playsinline: '1',
    rel: '0',
    autoplay: autoPlay ? '1' : '0',
    mute: muted ? '1' : '0',
  });
  return (
    <iframe
      ref={frame}
      className={styles.player}
      title={label('app_str_marketplace_video', 'Video')}
      src={`${YOUTUBE}/embed/${id}?${options}`}
      allow="autoplay; encrypted-media; fullscreen; picture-in-picture"
      // The player refuses to start on a page that doesn't say where it is.
      referrerPolicy="strict-origin-when-cross-origin"
    />
  );
}

/** A still picture of the video. A tap opens YouTube within the app. */
function YoutubePicture({ id }: { id: string }) {
  const open = () => showInAppBrowser(`https://www.youtube.com/watch?v=${id}`, { title: 'YouTube' });
  return (
    <button
      type="button"
      className={styles.picture}
      aria-label={label('app_str_play_video', 'Play video')}
      onClick={() => open().catch(MyApp.showFailure)}
    >
      <Picture src={`https://i.ytimg.com/vi/${id}/hqdefault.jpg`} />
      <Play size={32} aria-hidden="true" />
    </button>
  );
}

function Unplayable() {
  return <p className={styles.unplayable}>{label('app_str_video_not_playable', 'This video can’t be played')}</p>;
}
