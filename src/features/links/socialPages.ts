import { globals } from '@/core/globals';

const env: Partial<Record<string, string>> = import.meta.env ?? {};

export type Network = 'instagram' | 'facebook' | 'twitter';

/** The first two flavours have pages of their own; the third shares them, on Twitter those of the first. */
const flavours: Record<Network, Partial<Record<string, '1' | '2'>>> = {
  instagram: { '1': '1', '2': '2', '3': '2' },
  facebook: { '1': '1', '2': '2', '3': '2' },
  twitter: { '1': '1', '2': '2', '3': '1' },
};

/** The club's page on a network, from the flavour's settings; an empty text where it has none. */
export function socialPage(network: Network): string {
  const flavour = flavours[network][globals.application_id];
  return (flavour && env[`VITE_${network.toUpperCase()}_${flavour}`]) ?? '';
}
