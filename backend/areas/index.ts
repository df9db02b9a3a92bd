import type { Handlers } from '../call';
import { accounts } from './accounts';
import { claims } from './claims';
import { directory } from './directory';
import { home } from './home';
import { notifications } from './notifications';
import { places } from './places';
import { start } from './start';

/** Every handler by its operation; one file for each area. */
export const areas: Handlers = { ...start, ...accounts, ...home, ...places, ...claims, ...notifications, ...directory };
