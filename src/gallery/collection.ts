import type { ComponentType, ReactNode } from 'react';

interface Room {
  gallery: Record<string, () => ReactNode>;
}

const files = import.meta.glob<Room>('../**/*.gallery.tsx');

export interface Shelf {
  name: string;
  /** Each is drawn as a component, so it may keep a state. */
  items: [name: string, item: ComponentType][];
  error?: unknown;
}

const nameOf = (path: string) => path.split('/').at(-1)!.replace('.gallery.tsx', '');

export const shelfNames = Object.keys(files).map(nameOf).sort();

/** One file that can't be loaded doesn't hide the others. */
export async function loadShelves(): Promise<Shelf[]> {
  const shelves = Object.entries(files).map(([path, load]) =>
    load().then(
      ({ gallery }): Shelf => ({ name: nameOf(path), items: Object.entries(gallery) }),
      (error): Shelf => ({ name: nameOf(path), items: [], error }),
    ),
  );
  return (await Promise.all(shelves)).sort((a, b) => a.name.localeCompare(b.name));
}
