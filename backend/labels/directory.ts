import type { Labels } from '.';

export const directory: Labels = {};
