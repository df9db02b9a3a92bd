import type { Call } from '../call';

/** Every other file beside this one holds the `protocol` of an area. */
const files = import.meta.glob<Call[]>(['./*.ts', '!./{index,check,notation}.ts'], {
  eager: true,
  import: 'protocol',
});

/** What the back end understands. Written from the protocol, not from the app's own table. */
export const protocol: Call[] = Object.values(files).flat();
