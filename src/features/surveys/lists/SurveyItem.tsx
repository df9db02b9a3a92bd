/*
 * Draws one survey as a card in a list, and a placeholder of eight such cards. A press on the
 * title opens the page of the survey, and a result from that page tells the list that the survey
 * has been deleted.
 */
import type { SurveyData } from '@/api/surveys';
import { ListCard } from '@/components/ListCard';
import { Portrait } from '@/components/Portrait';
import { Bar, CustomShimmer, Gap, repeat } from '@/components/placeholders/CustomShimmer';
import { RowButton } from '@/components/RowButton';
import { label } from '@/core/LanguageLabels';
import { useOpenPage } from '@/navigation/hooks';
import { SurveyDetailsPage } from '..';
import styles from './SurveyItem.module.css';

interface SurveyItemProps {
  survey: SurveyData;
  /**
   * Called once the page of this survey has closed with "delete"; without a result, nothing is
   * called.
   */
  onDeleted: () => void;
}

export function SurveyItem({ survey, onDeleted }: SurveyItemProps) {
  const openPage = useOpenPage();
  const { id, title, created_by, total_participants: count, converted_start_date } = survey;
  // Passes the title along, so that the page has a heading before the survey itself has loaded.
  // The type argument must name the result with which that page closes.
  const open = () =>
    openPage<'delete'>(<SurveyDetailsPage surveyId={id} title={title} />, {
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
            {count === 1 ? label('app_str_participant', 'Participant') : label('app_str_participants', 'Participants')}
          </span>
          <span>{converted_start_date}</span>
        </p>
      </div>
    </ListCard>
  );
}

/** Placeholder for a list of surveys. */
export const LoadSurveys = () => (
  <CustomShimmer>
    {repeat(8, (row) => (
      <ListCard key={row} className={styles.card!}>
        <Bar width={50} height={50} radius={8} />
        <div className={styles.texts}>
          <Bar width={150} height={18} />
          <Gap size={8} />
          <Bar width={100} height={14} />
        </div>
      </ListCard>
    ))}
  </CustomShimmer>
);
