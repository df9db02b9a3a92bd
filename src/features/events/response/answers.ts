import { CircleCheck, type LucideIcon, SquareX, ThumbsDown, ThumbsUp } from 'lucide-react';
import type { EventAnswer } from '@/api/events';
import { label } from '@/core/LanguageLabels';

interface Answer {
  value: EventAnswer;
  text: string;
  Icon: LucideIcon;
  color: string;
}

/** The answers to choose from, in the present language. */
export const answers = (): Answer[] => [
  {
    value: 'interested',
    text: label('app_str_response_interested', 'Interested'),
    Icon: ThumbsUp,
    color: '#1565c0',
  },
  { value: 'going', text: label('app_str_response_going', 'Going'), Icon: CircleCheck, color: '#2e7d32' },
  { value: 'not going', text: label('app_str_response_not_going', 'Not Going'), Icon: SquareX, color: '#c75300' },
  {
    value: 'not interested',
    text: label('app_str_response_not_interested', 'Not Interested'),
    Icon: ThumbsDown,
    color: '#c2185b',
  },
];
