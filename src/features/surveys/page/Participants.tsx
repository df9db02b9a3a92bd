import type { SurveyDetails, SurveyParticipant } from '@/api/surveys';
import { Parts } from '@/components/Parts';
import { PillButton } from '@/components/PillButton';
import { Sheet } from '@/components/sheets';
import { label } from '@/core/LanguageLabels';
import { Person } from '@/features/profile/shared';
import { rootStack } from '@/navigation/PageStack';
import { showSheet } from '@/navigation/RouteGenerator';
import { isAuthor } from './isAuthor';
import styles from './Participants.module.css';
import { reviewAnswers } from './reviewAnswers';

/**
 * Shows who has taken part in a survey. Its author may read what each of them has answered. In an anonymous survey,
 * they are called "Participant 1" and so on.
 */
export function showParticipants(survey: SurveyDetails, participants: readonly SurveyParticipant[]): void {
  showSheet(
    <Sheet isTitled label={label('app_str_participants', 'Participants')}>
      <Parts items={participants}>
        {(shown) => (
          <ul className={styles.people}>
            {shown.map((participant, index) => {
              const answers = isAuthor(survey) && <Answers survey={survey} participant={participant} />;
              return (
                <li key={participant.id}>
                  {survey.is_anonymous_allowed ? (
                    <div className={styles.nameless}>
                      <b>{`${label('app_str_participant', 'Participant')} ${index + 1}`}</b>
                      {answers}
                    </div>
                  ) : (
                    <Person person={withProfile(participant)}>{answers}</Person>
                  )}
                </li>
              );
            })}
          </ul>
        )}
      </Parts>
    </Sheet>,
  );
}

const Answers = ({ survey, participant }: { survey: SurveyDetails; participant: SurveyParticipant }) => (
  <PillButton className={styles.answers} onClick={() => reviewAnswers(rootStack, survey.id, participant.id, true)}>
    {attemptsText(participant.totalAttendQuestion)}
  </PillButton>
);

/** Removes the id of a participant who has left the club, so that no profile opens for it. */
const withProfile = (participant: SurveyParticipant): SurveyParticipant =>
  participant.name === '' ? { ...participant, id: '' } : participant;

function attemptsText(count: number): string {
  if (count === 1) return label('app_str_one_question_attempt', '1 Question attempt');
  return `${count} ${label('app_str_questions_attempts', 'Questions attempts')}`;
}
