import type { Labels } from '.';

export const pictures: Labels = {};
