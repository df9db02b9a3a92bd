/*
 * Draws the facts of a survey, with a placeholder in the same layout. Much depends on who is
 * looking: members other than the author get a note on approval or anonymity and a row about their
 * own answers, and in an anonymous survey they see only the number of participants. The rows for
 * own answers and participants can lead on to more, and the list of participants is fetched only
 * when its row is pressed.
 */
import { useRef } from 'react';
import { ask } from '@/api/ask';
import { type SurveyDetails, type SurveyParticipant, surveyParticipantLists } from '@/api/surveys';
import { Note } from '@/components/Note';
import { Portrait } from '@/components/Portrait';
import { Bar, Circle, CustomShimmer, Gap, Row, repeat } from '@/components/placeholders/CustomShimmer';
import { RowButton } from '@/components/RowButton';
import { choiceText } from '@/core/choiceText';
import { dateText } from '@/core/dates';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { fetchOrTell } from '@/core/MyApp';
import { Strings } from '@/core/Strings';
import { UserProfileTab } from '@/features/profile';
import { useOpenPage, useStack } from '@/navigation/hooks';
import { mediumHaptic } from '@/platform/device';
import { CLASSIC, formatText } from '../formats';
import { TitleValue } from '../TitleValue';
import { isAuthor } from './isAuthor';
import { showParticipants } from './Participants';
import { reviewAnswers } from './reviewAnswers';
import styles from './SurveyFacts.module.css';

/**
 * Shows nine rows of facts to a member and eight to the author, who has no row for own answers.
 * The placeholder draws nine, so a new row here calls for one more there. The note speaks of
 * approval while the status is 0, and after that of who sees the answers.
 */
export function SurveyFacts({ survey }: { survey: SurveyDetails }) {
  return (
    <div className={styles.page}>
      {survey.description !== '' && <p className={styles.description}>{survey.description}</p>}
      <Author survey={survey} />
      {!isAuthor(survey) && (
        <Note>
          {survey.approval_status === 0
            ? label('app_str_survey_waits', 'The club looks at it first. Until then, nobody can answer it.')
            : whoSeesAnswers(survey)}
        </Note>
      )}
      <div className={styles.facts}>
        <TitleValue
          title={label('app_str_survey_status', 'Status')}
          value={Strings.surveyStatus(survey.approval_status)}
        />
        <TitleValue title={label('app_str_type_of_survey', 'Survey Type')} value={choiceText(survey.category)} />
        <TitleValue title={label('app_str_survey_format', 'Survey Format')} value={formatText(survey.formet_type)} />
        <TitleValue title={label('app_str_no_of_questions', 'No of Questions')} value={survey.no_of_questions} />
        {!isAuthor(survey) && <OwnAnswers survey={survey} />}
        <Participants survey={survey} />
        <TitleValue title={label('app_str_survey_start_on', 'Survey Start On')} value={dateText(survey.start_date)} />
        <TitleValue title={label('app_str_survey_end_on', 'Survey End On')} value={dateText(survey.end_date)} />
        <TitleValue
          title={label('app_str_survey_expire_on', 'Survey Expire On')}
          value={dateText(survey.expire_date)}
        />
      </div>
    </div>
  );
}

/**
 * Tells members what their answers will reveal before they take part. The list of participants
 * follows the same flag when it chooses between names and numbers, so the two must stay in step.
 */
const whoSeesAnswers = ({ is_anonymous_allowed }: SurveyDetails): string =>
  is_anonymous_allowed
    ? label('app_str_survey_is_anonymous', 'Nobody sees who has given which answers.')
    : label('app_str_survey_names_members', 'The author sees your name with your answers.');

/** Placeholder for the facts of a survey, and for its title if that isn't known yet. */
export const LoadSurvey = ({ hasTitle }: { hasTitle: boolean }) => (
  <CustomShimmer>
    {!hasTitle && (
      <Row height={45}>
        <Gap size={16} />
        <Bar width={180} height={24} />
      </Row>
    )}
    <div className={styles.page}>
      <Bar height={22} />
      <Row>
        <Circle size={50} />
        <Gap size={12} />
        <Bar width={200} height={40} />
      </Row>
      <div className={styles.facts}>
        {repeat(9, (fact) => (
          <Row key={fact} height={34}>
            <Bar width={110} height={16} />
            <Gap size={24} />
            <Bar width={90} height={16} />
          </Row>
        ))}
      </div>
    </div>
  </CustomShimmer>
);

function Author({ survey: { created_by, site } }: { survey: SurveyDetails }) {
  const openPage = useOpenPage();
  // An empty id stands for an author who has left. There is no profile to open then, so the name
  // becomes plain text instead of a button.
  const hasLeft = created_by.id === '';
  const name = (
    <>
      {label('app_str_published_by', 'Published By')} :{' '}
      <b>{hasLeft ? label('app_str_former_member', 'Former member') : created_by.name}</b>
    </>
  );
  return (
    <div className={styles.author}>
      <Portrait src={created_by.profile_url} />
      <div>
        {hasLeft ? (
          <p>{name}</p>
        ) : (
          <RowButton onClick={() => openPage(<UserProfileTab userId={created_by.id} />)}>{name}</RowButton>
        )}
        <p>
          {label('app_str_group_name', 'Group name')} : <b>{site.name}</b>
        </p>
      </div>
    </div>
  );
}

function OwnAnswers({ survey }: { survey: SurveyDetails }) {
  // Has to stand above the early return below. React needs the same hooks at each render, and the
  // count can go from 0 to more when the survey is renewed after the member has answered.
  const stack = useStack();
  const { totalAttendQuestion: count, formet_type } = survey;
  const title = label('app_str_questions_answered', 'Questions Answered');
  // With nothing answered there is nothing to review, so this row gets no press handler.
  if (count === 0) return <TitleValue title={title} value={label('app_str_not_started', 'Not started')} />;
  // Opens the same review that the author uses for a participant, here with the member's own id
  // and in the format of the survey.
  const review = () => reviewAnswers(stack, survey.id, globals.userID ?? '', formet_type === CLASSIC);
  return <TitleValue title={title} value={count} onClick={review} />;
}

/**
 * Has three outcomes: a text if nobody has taken part, a bare number for others than the author of
 * an anonymous survey, and otherwise a number that opens the list. For example, 12 participants of
 * an anonymous survey are a button to its author and plain text to the rest.
 */
function Participants({ survey }: { survey: SurveyDetails }) {
  /** The participants, which are loaded once for each time that the survey is loaded. */
  const known = useRef<{ survey: SurveyDetails; participants: SurveyParticipant[] }>(null);
  const title = label('app_str_participants', 'Participants');
  const count = survey.total_participants;
  if (count === 0) return <TitleValue title={title} value={label('app_str_no_participant', 'No Participant')} />;

  // Without a press handler, the list is never requested from here for these members.
  if (survey.is_anonymous_allowed && !isAuthor(survey)) return <TitleValue title={title} value={count} />;

  async function open(): Promise<void> {
    void mediumHaptic();
    // Compares the objects, not their ids. A survey that was loaded again is a new object with the
    // same id, so its participants are fetched anew, while a second press on the same one shows
    // the list at hand.
    if (known.current?.survey !== survey) {
      const reply = await fetchOrTell(() => ask(surveyParticipantLists, { survey_id: survey.id }));
      // Leaves the ref as it was, so the next press tries again.
      if (!reply) return;
      // Stores the list together with the survey it belongs to, so that an older list can't pass
      // for that of a renewed survey. A ref is enough, as nothing drawn in this row depends on it.
      known.current = { survey, participants: reply.data };
    }
    showParticipants(survey, known.current.participants);
  }
  return <TitleValue title={title} value={count} onClick={open} />;
}
