import type { Call } from '../call';

/** The calls of all areas: every other file in this folder has the `protocol` of one. */
const files = import.meta.glob<Call[]>(['./*.ts', '!./{index,check,notation}.ts'], {
  eager: true,
  import: 'protocol',
});

/** All calls that the back end understands. They are written from the protocol, not from the app's own table. */
export const protocol: Call[] = Object.values(files).flat();
