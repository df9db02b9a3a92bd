/** How long the app and a person wait for each other, in milliseconds. Tests shorten it. */
export const pauses = {
  /** After the last key, before what was typed is looked up. */
  typing: 1000,
  /** Before those who can't see it are told that something is on its way. */
  loading: 1500,
  /** Before a member whose screen is covered is told what keeps it so. */
  answer: 5000,
  /** Before a screen whose file doesn't come counts as out of reach. Browsers wait for it without end. */
  screen: 30_000,
};
