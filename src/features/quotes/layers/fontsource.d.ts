/** Names its style sheets without their ending, by which the others are known. */
declare module '@fontsource/big-shoulders-display/*';
