import type { SurveyDetails } from '@/api/surveys';
import { globals } from '@/core/globals';

export const isAuthor = ({ created_by }: SurveyDetails): boolean => created_by.id === globals.userID;
