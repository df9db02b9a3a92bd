/*
 * Answers the requests about surveys from one shared store, so that what one handler writes, the
 * others read on the next request. Most handlers are wrapped in onSurvey, which finds the survey
 * and refuses if there is none. A survey is saved by the creator of a group, answered once by a
 * member, and read back through the lists of participants and answers. Answers are kept by the
 * position of their question, and questionId turns that position into the id that requests and
 * replies carry.
 */
import { type Handlers, ok, page, type Received, type Reply, refuse, type Served, said } from '../call';
import { templateCategories } from '../data/documents';
import { groupsSeed } from '../data/groups';
import { userRecord } from '../data/members';
import { type Question, type Survey, surveysSeed } from '../data/surveys';
import { fileUrl, pictureUrl } from '../pictures';
import { same, text } from '../values';

/** Surveys of this type are published at once. All others wait for the club's approval. */
const UNCHECKED = 'Quick poll';
const TYPES = ['Feedback', 'Planning', UNCHECKED];

const ONLY_AUTHOR = 'Only the survey’s author can see these answers.';

/** Turns "2024-05-17" into "17 May 2024". Null for a missing date, which is written in zeros. */
function shownDate(date: string): string | null {
  // A date without a time is read as midnight UTC. Formatting it in UTC as well keeps the day the
  // same, whatever the server's own time zone is. Month 00 isn't valid, so a date in zeros gives
  // NaN.
  const time = Date.parse(date);
  if (Number.isNaN(time)) return null;
  return new Date(time).toLocaleDateString('en-IN', {
    day: 'numeric',
    month: 'short',
    year: 'numeric',
    timeZone: 'UTC',
  });
}

/**
 * Leaves out the author's business. Without a user record the result is null, which the survey's
 * record passes on as created_by.
 */
function authorRecord(served: Served, id: number | null) {
  const author = userRecord(served, id);
  if (!author) return null;
  const { singlebusiness, ...told } = author;
  return { ...told, application_id: 2 };
}

/** Returns a survey as lists have it. */
function surveyRecord(served: Served, survey: Survey) {
  const { id, title, start, end, expiry } = survey;
  // Survey 18 goes out as "18" but survey 17 as 17, so whoever reads the reply must accept both.
  return {
    // The real back end sends numbers and texts, too.
    id: id % 2 === 0 ? String(id) : id,
    title,
    created_by: authorRecord(served, survey.author),
    status: 1,
    created_at: survey.created,
    start_date: start,
    end_date: end,
    expire_date: expiry,
    target_audience: survey.audience,
    image_fullurl: pictureUrl(served.origin, 'view', title),
    converted_start_date: shownDate(start),
    converted_end_date: shownDate(end),
    converted_expire_date: shownDate(expiry),
    total_participants: survey.participations.length,
  };
}

function groupRecord({ store, origin }: Served, id: number) {
  const group = store.of(groupsSeed).groups.find((one) => one.id === id);
  if (!group) return null;
  const { name, description, logo, creator, members } = group;
  const totalMembers = members.length;
  return { id, name, description, logo: fileUrl(origin, logo), application_id: 2, created_by: creator, totalMembers };
}

/**
 * Ids from requests may be texts, hence the conversion. The result is undefined for somebody who
 * hasn't taken part.
 */
const participationOf = (survey: Survey, member: unknown) =>
  survey.participations.find((one) => one.member === Number(member));

/** Returns a member's answers. If the survey is anonymous, its author only gives their place in the list, from 1 on. */
const participationFor = (author: number, survey: Survey, participant: unknown) =>
  survey.isAnonymous && survey.author === author
    ? survey.participations[Number(participant) - 1]
    : participationOf(survey, participant);

/**
 * Positions count from 0, so the third question of survey 18 has the id 1802. Ids stay distinct as
 * long as no survey has more than 100 questions.
 */
const questionId = (survey: Survey, position: number) => survey.id * 100 + position;

/**
 * The expiry date stands for its first moment in UTC, and the added day of 86,400,000 ms keeps the
 * survey open throughout that date. One that expires on 2030-01-05 ends when 6 January begins. A
 * date that can't be read gives NaN, and such a survey doesn't end.
 */
const hasEnded = ({ expiry }: Survey) => Date.parse(expiry) < Date.now() - 86_400_000;

/** Returns a handler for requests about a survey. It refuses if the survey is gone. */
const onSurvey =
  (answer: (survey: Survey, received: Received) => Reply, key = 'survey_id') =>
  (received: Received) => {
    // The key differs because surveyDetails gets the survey's id as "id", the others as
    // "survey_id".
    const survey = received.store.of(surveysSeed).find(received.values[key]);
    return survey ? answer(survey, received) : refuse('This survey is no longer there.');
  };

/**
 * Each function relies on getting the newest survey first, and none changes the list it is given.
 * An approval of 1 means published, 2 paused, and 0 still waiting.
 */
const ORDERS: Record<string, (newestFirst: Survey[]) => Survey[]> = {
  latest: (surveys) => surveys,
  old: (surveys) => surveys.toReversed(),
  published: (surveys) => surveys.filter(({ approval }) => approval === 1),
  paused: (surveys) => surveys.filter(({ approval }) => approval === 2),
};

export const handlers: Handlers = {
  surveyList(received) {
    const { store, values } = received;
    // An empty user_id sets no condition on the author, so the whole group's surveys are found.
    const found = store
      .of(surveysSeed)
      .surveys.filter(
        ({ group, author }) =>
          group === Number(values.site_id) && (!values.user_id || author === Number(values.user_id)),
      );
    // Ordering and filtering come before paging, so the counts describe the chosen list and not
    // all of the group's surveys.
    const { items, ...counts } = page(ORDERS[text(values.sortBy)]!(found), values.page);
    return ok(
      items.map((survey) => surveyRecord(received, survey)),
      counts,
    );
  },

  surveyDetails: onSurvey((survey, received) => {
    // Undefined if the member hasn't taken part, which the reply turns into 0 answers and an
    // isUserAttended of 0.
    const own = participationOf(survey, received.member!.id);
    return ok({
      ...surveyRecord(received, survey),
      application_id: 2,
      site_id: survey.group,
      description: survey.description,
      category: survey.category,
      formet_type: survey.format,
      no_of_questions: survey.questions.length,
      approval_status: survey.approval,
      is_anonymous_allowed: Number(survey.isAnonymous),
      show_results: Number(survey.showsResults),
      show_certificates: Number(survey.showsCertificates),
      totalAttendQuestion: own?.answers.size ?? 0,
      isUserAttended: Number(own !== undefined),
      site: groupRecord(received, survey.group),
    });
  }, 'id'),

  surveyAnswerList: onSurvey((survey, { member }) => {
    // The author may still read the questions after the end, and alone gets the right answers with
    // them.
    const isAuthor = survey.author === member!.id;
    if (hasEnded(survey) && !isAuthor) return refuse('This survey has ended.');
    // The right answer is taken out of every question first and put back for the author only. For
    // others, spreading false adds nothing.
    return ok(
      survey.questions.map(({ right_answer, ...question }, position) => ({
        id: questionId(survey, position),
        ...question,
        ...(isAuthor && { right_answer }),
      })),
    );
  }),

  saveUpdateAnswers: onSurvey((survey, { member, values }) => {
    if (hasEnded(survey)) return refuse('This survey has ended.');
    if (participationOf(survey, member!.id)) return refuse('You have already taken part in this survey.');
    const given = values.answers as { question_id: unknown; answer_json: unknown }[];
    // Going through the survey's own questions drops ids that belong to another survey, and of two
    // answers to one question the first counts. For survey 1, an answer with the id 102 is stored
    // under position 2. Empty answers are left out.
    const answers = new Map(
      survey.questions.flatMap((_, position) => {
        const answer = given.find(({ question_id }) => Number(question_id) === questionId(survey, position));
        return answer?.answer_json ? [[position, text(answer.answer_json)] as const] : [];
      }),
    );
    // Checked before anything is stored, so a member who sent only empty answers can try again.
    if (answers.size === 0) return refuse('Please answer at least one question.');
    survey.participations.push({ member: member!.id, answers });
    return said('Thank you for your answers.');
  }),

  surveyParticipantLists: onSurvey((survey, received) => {
    const { isAnonymous, author, participations } = survey;
    if (isAnonymous && author !== received.member!.id) return refuse(ONLY_AUTHOR);
    // Keeps the keys in the reply, with nulls, both for anonymous participants and for members
    // without a user record.
    const nobody = { name: null, profile_url: null, singlebusiness: null };
    // For an anonymous survey the id is the place from 1 on, which the author sends back as
    // user_id to participantAnswerLists.
    return ok(
      participations.map(({ member, answers }, index) => ({
        ...(isAnonymous ? { id: index + 1, ...nobody } : (userRecord(received, member) ?? { id: member, ...nobody })),
        totalAttendQuestion: answers.size,
      })),
    );
  }),

  participantAnswerLists: onSurvey((survey, { member, values }) => {
    // Members may ask for their own answers, and the author for anybody's.
    if (survey.author !== member!.id && Number(values.user_id) !== member!.id) return refuse(ONLY_AUTHOR);
    // If nobody is found, the empty map leads to an empty list instead of a refusal.
    const answers = participationFor(member!.id, survey, values.user_id)?.answers ?? new Map<number, string>();
    return ok(
      survey.questions.flatMap(({ right_answer, ...question }, position) =>
        answers.has(position)
          ? [{ id: questionId(survey, position), ...question, answer_json: answers.get(position) }]
          : [],
      ),
    );
  }),

  createUpdateSurvey({ store, member, values }) {
    const { surveys, find, add } = store.of(surveysSeed);
    const stored = find(values.id);
    // An id that finds no survey is refused here too, since its missing author can't equal the
    // member. An empty id, for a new survey, skips this check.
    if (values.id && stored?.author !== member!.id) return refuse('This survey isn’t yours.');
    if (stored && stored.approval !== 0) return refuse('This survey has been published already.');
    const group = store.of(groupsSeed).find(values.site_id, member!);
    if (group?.creator !== member!.id) return refuse('Only the group’s creator can ask its members.');
    const title = text(values.title);
    // The survey being changed is left out of the comparison, so it can keep its name. Other
    // groups may use the same name.
    if (surveys.some((other) => other !== stored && other.group === group.id && same(other.title, title)))
      return refuse('This group has a survey of this name already.');
    const category = text(values.category);
    // The approval is worked out anew on each save, so changing a waiting survey into a quick poll
    // publishes it.
    const told = {
      group: group.id,
      title,
      description: text(values.description),
      category,
      format: Number(values.formet_type),
      questions: values.questions as Question[],
      start: text(values.start_date),
      end: text(values.end_date),
      expiry: text(values.expire_date),
      isAnonymous: values.is_anonymous_allowed === '1',
      showsResults: values.show_results === '1',
      showsCertificates: values.show_certificates === '1',
      audience: text(values.target_audience),
      approval: category === UNCHECKED ? 1 : 0,
    };
    // A change is written into the stored object. Its id, author, creation date and participations
    // stay, because the new values don't include them.
    const { id } = stored ? Object.assign(stored, told) : add({ ...told, author: member!.id });
    return said('Your survey has been saved.', { id });
  },

  deleteSurvey: onSurvey((survey, { store, member }) => {
    if (survey.author !== member!.id) return refuse('This survey isn’t yours.');
    // Even the author can't delete a survey once a single member has taken part.
    if (survey.participations.length > 0) return refuse('This survey has answers and can’t be deleted.');
    store.of(surveysSeed).remove(survey);
    return said('Your survey has been deleted.');
  }),

  // Any key other than "surveyCategory" gets the categories of document templates.
  getCategory: ({ values }) => ok(values.key === 'surveyCategory' ? TYPES : templateCategories),
};
