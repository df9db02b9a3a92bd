/*
 * Builds the surveys that the back end starts with, and the functions that look them up, add and
 * remove them. The samples are written as sketches that name only what is special about them, and
 * makeSurvey fills in the rest. A survey that is added later takes the same path, so it gets the
 * same defaults. All functions of the seed work on one array, which they change in place and whose
 * order is part of its meaning.
 */
import { hoursAgo } from './age';
import { dayFromNow } from './events';

/** A question as its author sent it. */
export interface Question {
  question_title: string;
  question_description: string;
  answer_type: string;
  /**
   * JSON in a text: the options Yes and No become
   * {"Questions":[{"key":"A","value":"Yes"},{"key":"A","value":"No"}]}. The key is the same for
   * each option, so only the value or the position tells them apart.
   */
  option_lists: string;
  custom_labels: string;
  comments: string;
  /**
   * Several right options are joined with commas, as 'Indigo,Madder'. Options can contain commas
   * themselves, such as 'Monday, late' in survey 3, so a plain split at commas may cut one in two.
   */
  right_answer: string;
}

/**
 * Answers refer to questions by position, so moving or removing a question of a survey that has
 * participations would give its answers to another question.
 */
export interface Participation {
  member: number;
  /** The answers by the position of their question. */
  answers: Map<number, string>;
}

export interface Survey {
  id: number;
  group: number;
  /** Null if the author has left the club. */
  author: number | null;
  title: string;
  description: string | null;
  category: string;
  /** 1: all questions on one page, 2: one at a time. */
  format: number;
  questions: Question[];
  start: string;
  end: string;
  /**
   * A day after the end: by default the end is 30 days ahead and the expiry 45. In survey 5 all
   * three days are '0000-00-00', which is no day of the calendar and can't be parsed as one.
   */
  expiry: string;
  isAnonymous: boolean;
  showsResults: boolean;
  showsCertificates: boolean;
  /** Who can take part, as JSON. */
  audience: string;
  /** 0: waits for the club's approval, 1: published, 2: paused. */
  approval: number;
  created: string;
  participations: Participation[];
}

/**
 * The four picked fields have no default in makeSurvey, so each sketch must state them.
 */
type Sketch = Pick<Survey, 'id' | 'group' | 'author' | 'title'> & Partial<Survey>;

/**
 * The result has every key, whichever are told. A told city replaces the blank one but keeps its
 * place in the JSON, since a spread over an existing key does not move it.
 */
const audienceOf = (told: { city?: string } = {}) =>
  JSON.stringify({
    pincode: '',
    city: '',
    state: '',
    gender: '',
    age_group: '',
    interested: '',
    all: '',
    user_type: '',
    business_category: '',
    ...told,
  });

/**
 * Without options, the list still gets one entry rather than none. What stands in more is spread
 * last and so wins over the blanks.
 */
function asked(
  answer_type: string,
  question_title: string,
  options: string[] = [''],
  more: Partial<Question> = {},
): Question {
  return {
    question_title,
    question_description: '',
    answer_type,
    option_lists: JSON.stringify({ Questions: options.map((value) => ({ key: 'A', value })) }),
    custom_labels: '',
    comments: '',
    right_answer: '',
    ...more,
  };
}

/**
 * A function, so that surveys without questions of their own don't share one array.
 */
const makeQuestions = () => [
  asked('Multiple Choice Questions', 'Would you come again?', ['Yes', 'No']),
  asked('Textbox', 'What should we do better?'),
];

/**
 * The sketch is spread last, so its fields replace the defaults. A field that is present but
 * undefined does so too: leave it out to get the default. Each step of the id makes a survey a day
 * older: id 3 was created 2 + 3 * 24 = 74 hours ago.
 */
const makeSurvey = (sketch: Sketch): Survey => ({
  description: 'Two minutes of your time help us to plan.',
  category: 'Feedback',
  format: 1,
  questions: makeQuestions(),
  start: dayFromNow(-sketch.id),
  end: dayFromNow(30),
  expiry: dayFromNow(45),
  isAnonymous: false,
  showsResults: false,
  showsCertificates: false,
  audience: audienceOf(),
  approval: 1,
  created: hoursAgo(2 + sketch.id * 24),
  participations: [],
  ...sketch,
});

/**
 * Positions count from 0, so only questions at the end can be left out: a lone 'Wide' answers the
 * first question and leaves the second without an entry.
 */
const answered = (member: number, ...answers: string[]): Participation => ({
  member,
  answers: new Map(answers.map((answer, position) => [position, answer])),
});

/** Participants. Member 120 has no business, and member 999 has left the club. */
const WEAVERS = [120, 999, 117, 123, 126, 129, 132, 135, 138, 141, 144, 147];

const makeKnown = (): Sketch[] => [
  {
    id: 1,
    group: 6,
    author: 5,
    title: 'Spring fair',
    description: 'Our stall at the fair needs a colour, a day and many hands.',
    category: 'Planning',
    questions: [
      asked('Multiple Choice Questions', 'Which colour shall the tent have?', ['Red', 'Dark Red', 'Green'], {
        right_answer: 'Green',
      }),
      asked('Checkboxes', 'Do you walk with us?', ['Yes, often', 'No', 'Only in winter'], {
        question_description: 'Tick all that is true.',
      }),
      asked('Textbox', 'What can you bring along?'),
      asked('Star Rating (Out of 5)', 'How was the last fair?', ['Poor', 'Fair', 'Good', 'Very good', 'Excellent']),
      asked('Rating scale (Out of 10)', 'How likely is it that you come?', ['Not at all', 'Perhaps', 'Surely']),
      asked('Date Picker', 'Which day suits you best?'),
      asked('Time Picker', 'When can you be there?'),
      asked('Dropdown', 'How do you get there?', ['On foot', 'By bicycle', 'By bus']),
    ],
  },
  {
    id: 2,
    group: 6,
    author: 5,
    title: 'Sunday route',
    category: 'Planning',
    format: 2,
    questions: [
      asked('Multiple Choice Questions', 'Where do we walk?', ['Around the lake', 'Along the river']),
      asked('Rating scale (Out of 10)', 'How far may it be?', ['A stroll', 'Two hours', 'All day']),
      asked('Dropdown', 'Where do we meet?', ['Community hall', 'Bus stop', 'Tea stall']),
      asked('Time Picker', 'When do we start?'),
      asked('Textbox', 'Who else comes along?', [''], { question_description: 'Dogs count, too.' }),
    ],
  },
  {
    id: 3,
    group: 6,
    author: 5,
    title: 'Meeting hour',
    questions: [
      asked('Checkboxes', 'Which evenings are free?', ['Monday, early', 'Monday, late', 'Friday']),
      asked('Date Picker', 'When shall we begin?'),
      asked('Star Rating (Out of 5)', 'How is the hall?', ['Cold', 'Cool', 'Fine', 'Warm', 'Cosy']),
      asked('Textbox', 'Anything else?'),
    ],
    participations: [
      answered(1, 'Friday,Monday, late', dayFromNow(9), '4.0'),
      answered(4, 'Friday', dayFromNow(12), '3.0', 'Please mend the door.'),
    ],
  },
  {
    id: 4,
    group: 6,
    author: 5,
    title: 'Old walks',
    start: dayFromNow(-60),
    end: dayFromNow(-30),
    expiry: dayFromNow(-20),
  },
  {
    id: 5,
    group: 6,
    author: null,
    title: 'Lost and found',
    description: null,
    approval: 2,
    start: '0000-00-00',
    end: '0000-00-00',
    expiry: '0000-00-00',
  },
  {
    id: 18,
    group: 32,
    author: 1,
    title: 'New looms',
    description: 'The workshop gets two new looms. Which ones?',
    category: 'Planning',
    questions: [
      asked('Dropdown', 'Which width do you need?', ['Narrow', 'Medium', 'Wide']),
      asked('Textbox', 'What would you weave first?'),
    ],
    participations: WEAVERS.map((member, index) =>
      index % 3 === 0 ? answered(member, 'Wide') : answered(member, 'Medium', 'A warm shawl'),
    ),
  },
  {
    id: 19,
    group: 32,
    author: 1,
    title: 'Yarn order',
    description: 'A little test before we order for the whole year.',
    category: 'Member study',
    format: 2,
    approval: 0,
    showsResults: true,
    audience: audienceOf({ city: 'Mount Abu' }),
    questions: [
      asked('Multiple Choice Questions', 'Do you dye your yarn yourself?', ['Yes, always', 'Never'], {
        right_answer: 'Yes, always',
      }),
      asked('Checkboxes', 'Which of these are plants?', ['Indigo', 'Madder', 'Cochineal'], {
        right_answer: 'Indigo,Madder',
      }),
    ],
  },
];

/**
 * Twelve titles fill the ids 6 to 17, between the known surveys 5 and 18. Those at index 3, 7 and
 * 11 are paused, and every third one, from index 0 on, has one participant, who answered only the
 * first question.
 */
const FURTHER = [
  ...['Tea or coffee', 'New walking sticks', 'Rain plans', 'Dogs on the lead', 'First aid course', 'Winter start'],
  ...['Bus to the hills', 'Songs on the way', 'Picture wall', 'Yearly fee', 'Night walk', 'Club shirts'],
].map(
  (title, index): Sketch => ({
    id: 6 + index,
    group: 6,
    author: 5,
    title,
    approval: index % 4 === 3 ? 2 : 1,
    participations: index % 3 === 0 ? [answered(102 + index, 'Yes')] : [],
  }),
);

export function surveysSeed() {
  // The known surveys 18 and 19 stand before 6 to 17 until they are sorted. Rising ids mean newest
  // first here, because makeSurvey dates higher ids further back.
  const surveys = [...makeKnown(), ...FURTHER].map(makeSurvey).toSorted((a, b) => a.id - b.id);
  return {
    /** Newest first. */
    surveys,
    // Takes ids from addresses or forms as well: '18' finds survey 18, and what is no number
    // becomes NaN, which equals no id.
    find: (id: unknown) => surveys.find((survey) => survey.id === Number(id)) ?? null,
    // Expects an object from this very list, as find returns it, since it is located by identity
    // and not by its id.
    remove: (survey: Survey) => void surveys.splice(surveys.indexOf(survey), 1),
    add(told: Omit<Sketch, 'id'>): Survey {
      // The highest id has to be searched for, because added surveys stand in front and the list
      // is no longer in the order of its ids. The first one added gets 20.
      const id = Math.max(...surveys.map((survey) => survey.id)) + 1;
      // Without a time of its own, survey 20 would seem 482 hours old by the default. Told fields
      // may still replace that time, but not the id.
      const survey = makeSurvey({ created: new Date().toISOString(), ...told, id });
      surveys.unshift(survey);
      return survey;
    },
  };
}
