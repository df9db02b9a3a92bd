import { ask } from '@/api/ask';
import { jobDetails } from '@/api/jobs';
import type { Forms } from '@/testing/forms';
import { SendJobApplication } from './apply/SendJobApplication';
import { UpdateJobPost } from './form/UpdateJobPost';

export const forms: Forms = {
  'apply/SendJobApplication.tsx': {
    open: () => <SendJobApplication isAsSeen={async () => true} job={{ id: '2', experience: '2' }} referenceBy="" />,
  },
  'form/JobForm.tsx': {
    open: async () => {
      const { data } = await ask(jobDetails, { job_vacancy_id: '9' });
      return <UpdateJobPost job={data} />;
    },
    steps: [
      {
        turn: {
          'Workplace Type *': 'workplace_type: Field Work → On Site',
          'Employment Type *': 'employment_type: Full Time → Part Time',
        },
        press: 'UPDATE NOW',
      },
    ],
    edits: ['Job Title *', 'Company name *'],
    sends: 'createUpdateJob',
  },
};
