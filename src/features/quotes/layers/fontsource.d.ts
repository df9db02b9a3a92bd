/** This package names its style sheets without an ending, so TypeScript doesn't know them as such. */
declare module '@fontsource/big-shoulders-display/*';
