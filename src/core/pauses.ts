/** How long the app waits for a person, in milliseconds. Tests shorten it. */
export const pauses = {
  /** After the last key, before what was typed is looked up. */
  typing: 1000,
};
