import type { Handlers } from '../call';

export const directory: Handlers = {};
