/*
 * Checks which links yield a YouTube id and which yield null.
 */
import { expect, test } from 'vitest';
import { youtubeId } from './youtube';

// An id has to be exactly 11 characters, so 'short' and the one with a quote mark fail.
// 'notyoutube.com' fails since the host must match from its start or after a dot.
test.each([
  ['https://www.youtube.com/watch?v=aqz-KE-bpKQ&t=10s', 'aqz-KE-bpKQ'],
  ['https://m.youtube.com/watch?list=x&v=aqz-KE-bpKQ', 'aqz-KE-bpKQ'],
  [' https://youtu.be/aqz-KE-bpKQ?si=shared ', 'aqz-KE-bpKQ'],
  ['youtube.com/shorts/aqz-KE-bpKQ', 'aqz-KE-bpKQ'],
  ['https://www.youtube-nocookie.com/embed/aqz-KE-bpKQ', 'aqz-KE-bpKQ'],
  ['aqz-KE-bpKQ', 'aqz-KE-bpKQ'],
  ['https://youtu.be/aqz-KE-bpKQ"onload', null],
  ['https://www.youtube.com/watch?v=short', null],
  ['https://notyoutube.com/watch?v=aqz-KE-bpKQ', null],
  ['https://example.com/film.mp4', null],
  ['', null],
])('the video of %j is %j', (link, id) => expect(youtubeId(link)).toBe(id));
