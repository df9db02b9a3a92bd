import { door } from '@/navigation/door';

export const LetterTypeListScreen = door(() => import('./LetterTypeListScreen'), 'LetterTypeListScreen');
