import { type Loose, textOf } from '@/core/record';

const SPACE = '     ';

/** The titles of the breaking news in one line. An item that has no name at all is left out. */
export function getNewsContents(news: readonly { name: Loose }[] | null | undefined): string {
  return (news ?? [])
    .filter(({ name }) => name !== null && name !== 'null')
    .map(({ name }) => `·${SPACE}${textOf(name).trim()}`)
    .join(SPACE);
}
