import type { Labels } from '.';

export const links: Labels = {};
