import { globals } from '@/core/globals';

export type Network = 'instagram' | 'facebook' | 'twitter';

// The build puts values in the place of whole names only. For a name put together here, it would take in every setting.
const instagram = import.meta.env.VITE_INSTAGRAM_2;
const facebook = import.meta.env.VITE_FACEBOOK_2;
const twitter = import.meta.env.VITE_TWITTER_1;

/** The club's pages, by application id. The third flavour shares those of the second, on Twitter those of the first. */
const pages: Record<Network, Partial<Record<string, string>>> = {
  instagram: { '1': import.meta.env.VITE_INSTAGRAM_1, '2': instagram, '3': instagram },
  facebook: { '1': import.meta.env.VITE_FACEBOOK_1, '2': facebook, '3': facebook },
  twitter: { '1': twitter, '2': import.meta.env.VITE_TWITTER_2, '3': twitter },
};

/** Returns the club's page on a network, from the flavour's settings, or "" if there is none. */
export const socialPage = (network: Network): string => pages[network][globals.application_id] ?? '';
