import type { Forms } from '@/testing/forms';
import { showSkills } from './career';
import { DialogWithTextfield } from './dialogs/DialogWithTextfield';
import { HtmlEditorLink } from './html/HtmlEditorLink';
import { PillButton } from './PillButton';

export const forms: Forms = {
  'career/SkillsDialog.tsx': {
    open: (handOn) => <PillButton onClick={() => showSkills({ skills: [], onChange: handOn })}>Skills</PillButton>,
    first: 'Skills',
    unsent: 'the forms that open it send them',
  },
  'dialogs/DialogWithTextfield.tsx': {
    open: () => <DialogWithTextfield title="Title" fieldLabel="Text" buttonLabel="Send" onSubmit={() => {}} />,
  },
  'html/HtmlEditorLink.tsx': { open: () => <HtmlEditorLink address="" onSave={() => {}} /> },
  'Form.tsx': 'the frame of forms',
  'ListSelection.tsx': 'a search',
  'StepPage.tsx': 'the frame of forms',
  'picking/CropScreen.tsx': 'nothing is typed',
  'useUnsavedChanges.ts': 'the frame of forms',
};
