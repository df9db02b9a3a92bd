import type { Forms } from '@/testing/forms';
import { ReviewQueScreens } from './answer/ReviewQueScreens';
import { CreateSurvey } from './wizard/CreateSurvey';

const question = {
  id: '1',
  question_title: 'Why?',
  question_description: '',
  answer_type: 'Textbox',
  option_lists: [],
  right_answer: '',
  comments: '',
};

export const forms: Forms = {
  'answer/ReviewQueScreens.tsx': { open: () => <ReviewQueScreens isClassic questions={[question]} /> },
  'wizard/CreateSurvey.tsx': {
    open: () => <CreateSurvey siteId="32" surveyId="19" groupName="Weavers" groupPicture="" />,
    steps: [
      {
        turn: {
          'Select Survey Type *': 'category: Member study → Feedback',
          'Choose a survey format *': 'formet_type: 2 → 1',
          'Show results?': 'show_results: 1 → 0',
          'Show certificates?': 'show_certificates: 0 → 1',
          'Anonymous user allowed?': 'is_anonymous_allowed: 0 → 1',
        },
        press: 'Next',
      },
      { turn: { 'Right answer: Yes, always': 'questions.0.right_answer: Yes, always → Never' }, press: 'Next' },
      {
        turn: {
          'Right answer: Indigo': 'questions.1.right_answer: Indigo,Madder → Cochineal',
          'Right answer: Madder': [],
          'Right answer: Cochineal': [],
        },
        press: 'Next',
      },
      {
        turn: {
          Gender: 'target_audience.gender:  → Male',
          'Business Verification Level': 'target_audience.user_type:  → Basic Businesses',
        },
        // If everybody may take part, the other fields mean nothing.
        leave: 'Target Audience',
        press: 'Next',
      },
      { press: 'Publish' },
    ],
    edits: ['Survey Name *', 'Survey Description *'],
    sends: 'createUpdateSurvey',
  },
  'wizard/QuestionChoiceUI.tsx': 'a part of the form above',
  'wizard/TargetedAudience.tsx': 'a part of the form above',
};
