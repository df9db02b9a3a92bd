/*
 * Offers the list of letter types through a dynamic import.
 */
import { lazyScreen } from '@/navigation/lazyScreen';

export const LetterTypeListScreen = lazyScreen(() => import('./LetterTypeListScreen'), 'LetterTypeListScreen');
