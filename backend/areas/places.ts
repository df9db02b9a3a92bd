import type { Handlers } from '../call';

export const places: Handlers = {};
