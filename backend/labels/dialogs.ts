import type { Labels } from '.';

export const dialogs: Labels = {};
