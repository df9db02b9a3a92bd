// Imported here, not in a style sheet: only so do their licences reach the build's list.
import '@fontsource/aclonica/400.css';
import '@fontsource/akronim/400.css';
import '@fontsource/big-shoulders-display/400';
import '@fontsource/big-shoulders-display/700';
import '@fontsource/lato/400.css';
import '@fontsource/lato/400-italic.css';
import '@fontsource/lato/700.css';
import '@fontsource/lato/700-italic.css';
import '@fontsource/pacifico/400.css';
// For the names on a quote.
import '@fontsource-variable/raleway/index.css';

export const fontArray = ['Lato', 'Aclonica', 'Akronim', 'Big Shoulders Display', 'Pacifico'] as const;
export type FontFamily = (typeof fontArray)[number];

/** Returns the font of a family. Letters that the family lacks, as those of Hindi, come from the app's own font. */
export const fontOf = (family: FontFamily): string => `'${family}', var(--font)`;
