import { label } from './LanguageLabels';

/** Those who have left the club have no name any more. */
export const memberName = (name: string): string => name || label('app_str_former_member', 'Former member');
