import type { ReactElement } from 'react';

type Changes = string | string[];

interface Step {
  /** Texts to fill in before the next step, by the names of their fields. An empty text ticks a box. */
  fill?: Record<string, string>;
  /** The switches and choices to change, by their names, each with the changes that the request then shows. */
  turn?: Record<string, Changes>;
  /** The name of a choice that stays as it is. */
  leave?: string;
  /** The button or tab to press at the end. The last one saves. */
  press: string;
}

export interface FormToTry {
  /**
   * Returns the form, with a record of the sample data if it can have one. A form without a request of its own passes
   * what was entered to `handOn`.
   */
  open: (handOn: (entered: object) => void) => ReactElement | Promise<ReactElement>;
  /** A text to tap first, if the form doesn't show any fields before that. */
  first?: string;
  /** The steps until the form saves. Only needed for forms with switches or choices, and for those with `edits`. */
  steps?: Step[];
  /** The names of two text fields, for a form that sends a stored record back as a whole. */
  edits?: [string, string];
  /** The path of the request that saves, if the form sends one itself. */
  sends?: string;
  /** Why the form's choices aren't sent. */
  unsent?: string;
}

/**
 * The forms of a feature, by their files. For a file that only looks like a form, a text says why nothing gets lost
 * there.
 */
export type Forms = Record<string, FormToTry | string>;
