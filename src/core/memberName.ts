import { label } from './LanguageLabels';

/** Returns the name to show. It is empty for members who have left the club: they are called "Former member". */
export const memberName = (name: string): string => name || label('app_str_former_member', 'Former member');
