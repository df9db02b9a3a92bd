/*
 * Serves a small page that sets the kind of banner in the store and links to every kind, including
 * none.
 */
import { banners, chosenBannerSeed } from '../data/banners';
import { html } from '../markup';
import type { Store } from '../store';

/** Chooses the kind of banner above the dashboard: `/dev/banner?type=video`. */
export function banner(request: Request, store: Store): Response {
  const chosen = store.of(chosenBannerSeed);
  // An address without a type keeps the present choice. With '?type=' the value is an empty text,
  // not null, so it does replace the choice.
  chosen.type = new URL(request.url).searchParams.get('type') ?? chosen.type;
  const link = (type: string) =>
    `<li><a href="?type=${type}"${type === chosen.type ? ' aria-current="true"' : ''}>${type || 'none'}</a></li>`;
  return html(`<title>Banner</title>
    <h1>The banner over the dashboard: ${banners[chosen.type] ? chosen.type : 'none'}</h1>
    <p>The dashboard shows it at its next start.</p>
    <ul>${['', ...Object.keys(banners)].map(link).join('')}</ul>`);
}
