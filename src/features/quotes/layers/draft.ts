import type { FontFamily } from './fonts';

/** Where something was put, in hundredths of the picture's width and height. */
export interface Place {
  x: number;
  y: number;
}

export interface TextLook {
  family: FontFamily;
  size: number;
  color: string;
  isBold: boolean;
  isItalic: boolean;
}

export interface Layer extends TextLook {
  text: string;
  /** Null until the member moves it. */
  place: Place | null;
}

/** What the member has made on top of a template. */
export interface Draft {
  layers: readonly Layer[];
  photo: File | null;
  hasPortrait: boolean;
  /** Where the member has put the names and their photo, as far as they have moved them. */
  moved: { user?: Place; business?: Place; photo?: Place };
}

export const MOST_LAYERS = 4;

export const newLayer: Layer = {
  text: '',
  place: null,
  family: 'Lato',
  size: 16,
  color: '#ffffff',
  isBold: false,
  isItalic: false,
};

export const newDraft: Draft = { layers: [newLayer], photo: null, hasPortrait: true, moved: {} };

export const isEmpty = ({ layers, photo }: Draft): boolean => !photo && layers.every(({ text }) => text.trim() === '');

export const changeLayer = (draft: Draft, index: number, changes: Partial<Layer>): Draft => ({
  ...draft,
  layers: draft.layers.with(index, { ...draft.layers[index]!, ...changes }),
});
