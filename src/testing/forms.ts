import type { ReactElement } from 'react';

type Changes = string | string[];

interface Step {
  /** What the form wants to have before it goes on, by the fields' names; an empty text ticks a box. */
  fill?: Record<string, string>;
  /** The switches and choices on view, each with what it changes in the request. */
  turn?: Record<string, Changes>;
  /** One that stays as it is. */
  leave?: string;
  /** The button or tab that leads on, and in the end saves. */
  press: string;
}

export interface FormToTry {
  /** Draws the form, with a record of the sample data where it can have one. One that sends nothing itself hands on. */
  open: (handOn: (entered: object) => void) => ReactElement | Promise<ReactElement>;
  /** What is tapped before there is something to write in. */
  first?: string;
  /** For a form with switches or choices: the way to where it saves. */
  steps?: Step[];
  /** Two texts of a stored record that goes back as a whole. */
  edits?: [string, string];
  /** The path of the request that it saves with, if it sends one. */
  sends?: string;
  /** Why its choices aren't sent. */
  unsent?: string;
}

/**
 * A room's forms, by the files that keep what was typed from getting lost. A file that only looks like a form says why
 * it has nothing to lose.
 */
export type Forms = Record<string, FormToTry | string>;
