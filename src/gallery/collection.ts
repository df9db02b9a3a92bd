import type { ComponentType, ReactNode } from 'react';

type Items = Record<string, () => ReactNode>;
const KINDS = ['gallery', 'dialogs', 'sheets', 'pages'] as const;
/** How a component is shown: `gallery` within the page, the others opened by a button. */
export type Kind = (typeof KINDS)[number];
/** What a gallery file exports: components by their names, for each kind. */
type GalleryFile = Partial<Record<Kind, Items>>;

const files = import.meta.glob<GalleryFile>('../**/*.gallery.tsx');

interface Item {
  title: string;
  kind: Kind;
  /** Drawn as a component, so it may keep a state. */
  component: ComponentType;
}

export interface Shelf {
  name: string;
  items: Item[];
  error?: unknown;
}

const nameOf = (path: string) => path.split('/').at(-1)!.replace('.gallery.tsx', '');
const itemsOf = (file: GalleryFile): Item[] =>
  KINDS.flatMap((kind) => Object.entries(file[kind] ?? {}).map(([title, component]) => ({ title, kind, component })));

export const shelfNames = Object.keys(files).map(nameOf).sort();

/** Loads all gallery files. If one fails, its error shows in place of its components. */
export async function loadShelves(): Promise<Shelf[]> {
  const shelves = Object.entries(files).map(([path, load]) =>
    load().then(
      (file): Shelf => ({ name: nameOf(path), items: itemsOf(file) }),
      (error): Shelf => ({ name: nameOf(path), items: [], error }),
    ),
  );
  return (await Promise.all(shelves)).sort((a, b) => a.name.localeCompare(b.name));
}
