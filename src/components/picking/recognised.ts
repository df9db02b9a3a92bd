import type { StoredFiles } from './useStoredPictures';

type Pictures = readonly (string | File)[];

/**
 * Finds stored pictures among the `known` ones by their contents, and returns the known files or addresses in their
 * place: each save gives all pictures new addresses. Pictures that another device has added stay as they are.
 */
export async function recognised(pictures: Pictures, known: Pictures, files: StoredFiles['files']): Promise<Pictures> {
  if (pictures.every((picture) => known.includes(picture))) return pictures;
  const contents = async (list: Pictures) => Promise.all((await files(list)).map((file) => file.text()));
  // A known picture that can't be loaded any more matches none.
  const left = await Promise.all(
    known.map(async (picture) => ({ picture, content: (await contents([picture]).catch(() => []))[0] })),
  );
  return (await contents(pictures)).map((content, index) => {
    const place = left.findIndex((one) => one.content === content);
    return place < 0 ? pictures[index]! : left.splice(place, 1)[0]!.picture;
  });
}
