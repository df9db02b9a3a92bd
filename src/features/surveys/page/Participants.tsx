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

/** Who has taken part. The survey's author may read what each of them has answered. */
export function showParticipants(survey: SurveyDetails, participants: readonly SurveyParticipant[]): void {
  showSheet(
    <Sheet isTitled label={label('app_str_participants', 'Participants')}>
      <Parts items={participants}>
        {(shown) => (
          <ul className={styles.people}>
            {shown.map((participant) => (
              <li key={participant.id}>
                <Person person={withProfile(participant)}>
                  {isAuthor(survey) && (
                    <PillButton
                      className={styles.answers}
                      onClick={() => reviewAnswers(rootStack, survey.id, participant.id, true)}
                    >
                      {attemptsText(participant.totalAttendQuestion)}
                    </PillButton>
                  )}
                </Person>
              </li>
            ))}
          </ul>
        )}
      </Parts>
    </Sheet>,
  );
}

/** Of who has left the club, only the number is known: no profile opens for it. */
const withProfile = (participant: SurveyParticipant): SurveyParticipant =>
  participant.name === '' ? { ...participant, id: '' } : participant;

function attemptsText(count: number): string {
  if (count === 1) return label('app_str_one_question_attempt', '1 Question attempt');
  return `${count} ${label('app_str_questions_attempts', 'Questions attempts')}`;
}
