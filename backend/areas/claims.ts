import type { Handlers } from '../call';

export const claims: Handlers = {};
