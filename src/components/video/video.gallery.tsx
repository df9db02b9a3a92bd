/*
 * Shows the player with a file, with a YouTube video, and with a link whose id is too short, which
 * is therefore tried as a file.
 */
import sample from './sample.webm';
import { VideoPlayer } from './VideoPlayer';

export const gallery = {
  'VideoPlayer, a file': () => <VideoPlayer address={sample} />,
  'VideoPlayer, YouTube': () => <VideoPlayer address="https://youtu.be/aqz-KE-bpKQ" />,
  'VideoPlayer, no video': () => <VideoPlayer address="https://www.youtube.com/watch?v=short" />,
};
