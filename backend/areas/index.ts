import type { Handlers } from '../call';
import { accounts } from './accounts';
import { home } from './home';
import { start } from './start';

/** Every handler by its operation; one file for each area. */
export const areas: Handlers = { ...start, ...accounts, ...home };
