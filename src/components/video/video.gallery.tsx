import { pictureUrl } from '../../../backend/pictures';
import { GetNearBySlider } from './GetNearBySlider';
import { GetVideoSlider } from './GetVideoSlider';
import sample from './sample.webm';
import { VideoPlayer } from './VideoPlayer';

const shop = (name: string) => pictureUrl(location.origin, 'shop', name);

export const gallery = {
  'VideoPlayer, a file': () => <VideoPlayer address={sample} />,
  'VideoPlayer, YouTube': () => <VideoPlayer address="https://youtu.be/aqz-KE-bpKQ" />,
  'VideoPlayer, no video': () => <VideoPlayer address="https://www.youtube.com/watch?v=short" />,
  GetVideoSlider: () => (
    <GetVideoSlider
      videos={[
        {
          id: 1,
          title: 'How we weave',
          description: '<p>From <b>thread</b> to <a href="https://example.com">cloth</a></p>',
          thumbnail_url: shop('Patel Handlooms'),
        },
        { id: 2, title: 'A very long title that does not fit on one line of the card', thumbnail_url: null },
        { id: 3, thumbnail_url: shop('Nair Bakery') },
      ]}
    />
  ),
  GetNearBySlider: () => (
    <GetNearBySlider
      entities={[
        {
          id: 1,
          name: 'Nair Bakery',
          avg_rating: '4.5',
          total_review: 12,
          business_logo_url: shop('Nair Bakery'),
        },
        { id: 2, name: 'Rathod Farm Tools' },
      ]}
    />
  ),
};
