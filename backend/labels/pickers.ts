import type { Labels } from '.';

export const pickers: Labels = {};
