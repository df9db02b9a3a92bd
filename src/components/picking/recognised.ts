import type { StoredFiles } from './useStoredPictures';

type Pictures = readonly (string | File)[];

/**
 * Gives stored pictures the names that they have among the `known` ones, files or addresses: each save gives all of them
 * new addresses. What another device has added keeps its own.
 */
export async function recognised(pictures: Pictures, known: Pictures, files: StoredFiles['files']): Promise<Pictures> {
  if (pictures.every((picture) => known.includes(picture))) return pictures;
  const contents = async (list: Pictures) => Promise.all((await files(list)).map((file) => file.text()));
  // One that can't be had any more is like no other.
  const left = await Promise.all(
    known.map(async (picture) => ({ picture, content: (await contents([picture]).catch(() => []))[0] })),
  );
  return (await contents(pictures)).map((content, index) => {
    const place = left.findIndex((one) => one.content === content);
    return place < 0 ? pictures[index]! : left.splice(place, 1)[0]!.picture;
  });
}
