import { drawn } from '../pictures';
import type { OwnText } from '../texts';

interface Banner {
  text?: OwnText;
  path?: string;
  thumbnail?: string;
  business_id: number | string | null;
}

export const banners: Record<string, Banner> = {
  text: { text: 'The spring fair opens on Sunday at nine.\nBring your family!', business_id: 0 },
  image: { path: drawn('view', 'Spring fair'), business_id: 4 },
  video: { path: '/files/video/sample.webm', business_id: '0' },
  magazine: {
    path: '/files/document/3/club-news.pdf',
    thumbnail: drawn('view', 'Spring fair'),
    business_id: null,
  },
};

/**
 * The kind of banner that was chosen on the developer's page. Usually there is none, since it would cover the dashboard
 * at each start.
 */
export const chosenBannerSeed = () => ({ type: '' });
