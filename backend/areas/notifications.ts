import type { Handlers } from '../call';

export const notifications: Handlers = {};
