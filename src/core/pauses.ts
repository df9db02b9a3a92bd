/** How long the app waits, in milliseconds. Tests shorten it. */
export const pauses = {
  /** After the last key, before what was typed is looked up. */
  typing: 1000,
  /** Before screen readers say "Loading". */
  loading: 1500,
  /** Before a member whose screen is covered is told why. */
  answer: 5000,
  /** Before the app gives up a screen whose file doesn't come. Browsers would wait for ever. */
  screen: 30_000,
};
