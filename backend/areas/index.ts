import type { Handlers } from '../call';

/** The handlers of all areas: every other file in this folder has those of one. */
export const files = import.meta.glob<Handlers>(['./*.ts', '!./{index,*.test}.ts'], {
  eager: true,
  import: 'handlers',
});

/** All handlers, by their operations. */
export const areas: Handlers = Object.assign({}, ...Object.values(files));
