import type { Handlers } from '../call';

/** Every file beside this one answers the operations of an area with its `handlers`. */
export const files = import.meta.glob<Handlers>(['./*.ts', '!./{index,*.test}.ts'], {
  eager: true,
  import: 'handlers',
});

/** Every handler by its operation. */
export const areas: Handlers = Object.assign({}, ...Object.values(files));
