import { ChevronLeft, ChevronRight } from 'lucide-react';
import type { ReactNode } from 'react';
import { label } from '@/core/LanguageLabels';
import { RoundButton } from '../RoundButton';

interface TurnButtonsProps {
  /** The page on show, counted from 0. */
  index: number;
  count: number;
  onTurn: (index: number) => void;
  className?: string;
  /** Stands between the buttons. */
  children?: ReactNode;
}

/** Two arrows, to the previous and the next page. An arrow is grey if it leads nowhere. */
export function TurnButtons({ index, count, onTurn, className, children }: TurnButtonsProps) {
  const turnTo = (page: number) =>
    page < 0 || page === count
      ? { iconColor: 'var(--hint)' }
      : { iconColor: 'var(--text)', onClick: () => onTurn(page) };
  return (
    <div className={className}>
      <RoundButton
        name={label('app_str_previous_page', 'Previous page')}
        icon={<ChevronLeft />}
        {...turnTo(index - 1)}
      />
      {children}
      <RoundButton name={label('app_str_next_page', 'Next page')} icon={<ChevronRight />} {...turnTo(index + 1)} />
    </div>
  );
}
