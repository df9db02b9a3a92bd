import type { Labels } from '.';

export const notifications: Labels = {};
