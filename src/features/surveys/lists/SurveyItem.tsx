import type { SurveyRow } from '@/api/surveys';
import { ListCard } from '@/components/ListCard';
import { Portrait } from '@/components/Portrait';
import { RowButton } from '@/components/RowButton';
import { label } from '@/core/LanguageLabels';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { SurveyDetailsPage } from '..';
import styles from './SurveyItem.module.css';

interface SurveyItemProps {
  survey: SurveyRow;
  onDeleted: () => void;
}

/** A survey in a list. */
export function SurveyItem({ survey, onDeleted }: SurveyItemProps) {
  const stack = useStack();
  const { id, title, created_by, total_participants: count, converted_start_date } = survey;
  const open = () =>
    RouteGenerator.newPageWithouName<'delete'>(stack, <SurveyDetailsPage surveyId={id} title={title} />, {
      callback: (result) => result && onDeleted(),
    });
  return (
    <ListCard className={styles.card!}>
      <Portrait src={created_by.profile_url} className={styles.picture} />
      <div className={styles.texts}>
        <RowButton className={styles.title} onClick={open}>
          {title}
        </RowButton>
        <p>
          <span>
            {count}{' '}
            {count === 0 ? label('app_str_participant', 'Participant') : label('app_str_participants', 'Participants')}
          </span>
          <span>{converted_start_date}</span>
        </p>
      </div>
    </ListCard>
  );
}
