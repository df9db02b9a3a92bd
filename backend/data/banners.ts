import { drawn } from '../pictures';

interface Banner {
  /** A path, or the text itself. */
  name: string;
  thumbnail?: string;
  business_id: number | string | null;
}

export const banners: Record<string, Banner> = {
  text: { name: 'The spring fair opens on Sunday at nine.\nBring your family!', business_id: 0 },
  image: { name: drawn('view', 'Spring fair'), business_id: 4 },
  video: { name: '/files/video/sample.webm', business_id: '0' },
  magazine: {
    name: '/files/document/3/club-news.pdf',
    thumbnail: drawn('view', 'Club News 1'),
    business_id: null,
  },
};

/** Chosen on the developer's page. Usually there is none, or all that is tried would begin below it. */
export const chosenBannerSeed = () => ({ type: '' });
