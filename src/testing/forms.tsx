import type { ReactElement } from 'react';
import { ask } from '@/api/ask';
import { getBusinessDetails } from '@/api/businesses';
import { jobDetails } from '@/api/jobs';
import { newsDetails } from '@/api/news';
import { DialogWithTextfield } from '@/components/dialogs/DialogWithTextfield';
import { HtmlEditorLink } from '@/components/html/HtmlEditorLink';
import { onForgetMember } from '@/core/memberValue';
import { SignupMobileScreen } from '@/features/authentication';
import { nothingTold } from '@/features/authentication/RegisterBody';
import { MoreAboutYouDialog } from '@/features/authentication/signup/MoreAboutYouDialog';
import { UpdateBloodGroupScreen } from '@/features/blood-donors/update/UpdateBloodGroupScreen';
import {
  AddEditProductOrServiceScreen,
  AddOwnerInfoScreen,
  EditBusinessProfileScreen,
  EditCategoryPage,
  FreeBusinessListingScreen,
} from '@/features/business-management';
import { StoreDialog } from '@/features/business-management/editor/StoreDialog';
import { ReportReasonscreen } from '@/features/business-profile';
import { DialogWithRatingBar } from '@/features/business-profile/ratings/DialogWithRatingBar';
import { ChatPage } from '@/features/chat';
import { AddGeneralDetails } from '@/features/collections';
import { UploadDocumentScreen } from '@/features/documents/upload/UploadDocumentScreen';
import { OrganizerScreen } from '@/features/events/edit/OrganizerScreen';
import { UpdateGroupEvent } from '@/features/events/edit/UpdateGroupEvent';
import { CreateGroup, EditGroupDetails } from '@/features/groups';
import { JoinSheet } from '@/features/groups/joining/JoinSheet';
import { UpdateJobPost } from '@/features/jobs';
import { SendJobApplication } from '@/features/jobs/apply/SendJobApplication';
import { HtmlEditorExample } from '@/features/letters/HtmlEditorExample';
import { CreateNewAdd, EditExistingAdd } from '@/features/marketplace';
import { Videos } from '@/features/marketplace/form/Videos';
import { loadAd } from '@/features/marketplace/store';
import { NewsSettings, WriteNewsScreen } from '@/features/news';
import { CommentScreen } from '@/features/news/comments/CommentScreen';
import { AddMoreLocation } from '@/features/news/writing/AddMoreLocation';
import { AddNewPostPage } from '@/features/posts';
import { ExternalLinkSheet } from '@/features/posts/composer/ExternalLinkSheet';
import { ReportDialog } from '@/features/posts/pinned/ReportDialog';
import { ContactUsScreen, UserEditProfile } from '@/features/profile';
import { BecomeRepresentative } from '@/features/profile/BecomeRepresentative';
import { CodeSheet } from '@/features/profile/edit/CodeSheet';
import { AccountDeleteDialog } from '@/features/profile/settings/AccountDeleteDialog';
import { UserDynamicSettings } from '@/features/profile/settings/UserDynamicSettings';
import { WriteQuote } from '@/features/quotes';
import { PreviewQuote } from '@/features/quotes/preview/PreviewQuote';
import { CreateTaskSchool } from '@/features/school/tasks/CreateTaskSchool';
import { CreateSurvey, ReviewQueScreens } from '@/features/surveys';

type Changes = string | string[];

interface Step {
  /** What the form wants to have before it goes on, by the fields' names; an empty text ticks a box. */
  fill?: Record<string, string>;
  /** The switches and choices on view, each with what it changes in the request. */
  turn?: Record<string, Changes>;
  /** One that stays as it is. */
  leave?: string;
  /** The button or tab that leads on, and in the end saves. */
  press: string;
}

export interface FormToTry {
  /** Draws the form, with a record of the sample data where it can have one. */
  form: () => ReactElement | Promise<ReactElement>;
  /** What is tapped before there is something to write in. */
  first?: string;
  /** For a form with switches or choices: the way to the request on that path, or to what it hands on without one. */
  saves?: { path?: string; steps: Step[] };
  /** Why its choices aren't sent. */
  unsent?: string;
}

/** What forms without a request of their own have handed on. */
export const handedOn: object[] = [];
const handOn = (entered: object) => void handedOn.push(entered);
const nothing = () => {};

const asha = { id: 101, name: 'Asha Patel', email: '', image_url: null, country_code: '+91', phone: '' };
/** Outlives its form. */
const told = { current: nothingTold };
onForgetMember(() => {
  told.current = { ...nothingTold, pincode: '380001', city: 'Ahmedabad' };
});
const letter = { siteId: '5', memberId: '6', memberName: 'Vikram', groupName: 'Weavers Circle' };
const quote = { templateId: '1', templateFileName: '', categoryName: '', groupId: 0, isPostModerate: false };
const question = { id: '1', question_title: 'Why?', question_description: '', comments: '', right_answer: '' };
const reasons = ['It is spam', 'It is false'].map((reason, index) => ({ id: index + 1, asset_type_id: 1, reason }));
const joinable = {
  ...{ id: '5', visibility: '', created_by: { id: '2' }, is_joined_user: false, is_joined_request: false },
  ...{
    is_enable_request: false,
    is_security_code: true,
    is_user_document_required: true,
    dynamic_field_label: 'Street',
  },
};
/** What of a profile can be hidden, and what is told about it. */
const profileSwitches = [
  ...['profile picture', 'email visibility', 'phone number visibility', 'birthdate', 'gender', 'blood group'],
  ...['location', 'designation', 'company visibility', 'education qualification', 'associated org name'],
  ...['associated groups', 'interests', 'enquiries', 'birthday greetings'],
];

async function editJob() {
  const { data } = await ask(jobDetails, { job_vacancy_id: '9' });
  return <UpdateJobPost job={data} />;
}

/** Every form of the app, by the file that keeps what was typed from getting lost. */
export const forms: Record<string, FormToTry> = {
  'components/career/SkillsDialog.tsx': { form: editJob, first: 'Add Skill', unsent: 'the form below sends them' },
  'features/profile/BecomeRepresentative.tsx': { form: () => <BecomeRepresentative /> },
  'features/business-profile/ratings/DialogWithRatingBar.tsx': {
    form: () => <DialogWithRatingBar onSubmit={(rating, text) => handOn({ rating, text })} />,
    saves: { steps: [{ turn: { 'Rating 1 / 5': 'rating: 1 → 2' }, press: 'Submit' }] },
  },
  'components/dialogs/DialogWithTextfield.tsx': {
    form: () => <DialogWithTextfield title="Title" fieldLabel="Text" buttonLabel="Send" onSubmit={nothing} />,
  },
  'components/html/HtmlEditorLink.tsx': { form: () => <HtmlEditorLink address="" onSave={nothing} /> },
  'features/authentication/signup/MoreAboutYouDialog.tsx': {
    form: () => <MoreAboutYouDialog told={told} onProceed={handOn} />,
    saves: {
      steps: [
        { turn: { 'Are you from the community?': 'isVarnak: 1 → 0', Gender: 'gender: 0 → 1' }, press: 'Proceed' },
      ],
    },
  },
  'features/authentication/signup/SignupMobileScreen.tsx': {
    form: () => <SignupMobileScreen />,
    unsent: 'the code that it asks for goes to the chosen country, and the terms have to be accepted',
  },
  'features/blood-donors/update/UpdateBloodGroupScreen.tsx': {
    form: () => <UpdateBloodGroupScreen />,
    saves: {
      path: 'saveprofile',
      steps: [
        {
          turn: { 'Select blood group': 'blood_group: B+ → A+', 'Willing to donate blood!': 'is_blood_donor: 1 → 0' },
          press: 'SAVE',
        },
      ],
    },
  },
  'features/business-management/categories/EditCategoryPage.tsx': {
    form: () => <EditCategoryPage businessId="1" />,
    saves: {
      path: 'saveBusinessCategories',
      steps: [
        {
          turn: { Tailors: ['sub_category_ids.2: 108 → 109', 'sub_category_ids.3: none → 108'] },
          press: 'Done',
        },
      ],
    },
  },
  'features/business-management/editor/EditBusinessProfileScreen.tsx': {
    form: async () => {
      const { data } = await ask(getBusinessDetails, { business_id: '1' });
      return <EditBusinessProfileScreen businessData={data} onChange={nothing} />;
    },
    saves: {
      path: 'saveBusiness',
      steps: [
        {
          turn: {
            'Time zone': 'working_hours.timezone: Asia/Kolkata → America/New_York',
            Monday: 'working_hours.mon_open_close: 1 → 0',
            Tuesday: 'working_hours.tue_open_close: 1 → 0',
            Wednesday: 'working_hours.wed_open_close: 1 → 0',
            Thursday: 'working_hours.thu_open_close: 1 → 0',
            Friday: 'working_hours.fri_open_close: 1 → 0',
            Saturday: 'working_hours.sat_open_close: 1 → 0',
            Sunday: [
              'working_hours.sun_open_close: 0 → 1',
              'working_hours.sun_start_time:  → 9:00',
              'working_hours.sun_start_time_am_pm:  → AM',
              'working_hours.sun_end_time:  → 6:00',
              'working_hours.sun_end_time_am_pm:  → PM',
            ],
          },
          press: 'Save',
        },
      ],
    },
  },
  'features/business-management/editor/StoreDialog.tsx': {
    form: () => (
      <StoreDialog
        kinds={[
          { value: '1', text: 'Bazaar' },
          { value: '2', text: 'Market' },
        ]}
        link={{ id: '1', url: 'https://example.com' }}
        onSave={async (link) => {
          handOn(link);
          return true;
        }}
      />
    ),
    saves: { steps: [{ turn: { 'Store Name': 'id: 1 → 2' }, press: 'Save' }] },
  },
  'features/business-management/item/ItemForm.tsx': {
    form: () => <AddEditProductOrServiceScreen isProduct businessId="1" itemId="100" />,
  },
  'features/business-management/owner/OwnerForm.tsx': {
    form: () => <AddOwnerInfoScreen businessId="1" owner={asha} />,
    saves: {
      path: 'editOwner',
      steps: [{ turn: { 'Country code': 'country_code: +91 → +1', Gender: 'gender: 2 → 1' }, press: 'Save' }],
    },
  },
  'features/business-management/registration/FreeBusinessListingScreen.tsx': {
    form: () => <FreeBusinessListingScreen />,
    first: 'Yes',
    unsent: 'who owns no business has nothing to send',
  },
  'features/business-profile/report/ReportReasonscreen.tsx': {
    form: () => <ReportReasonscreen type="group" entityId="5" assetTypeId="1" reasons={reasons} />,
    saves: {
      path: 'reportEntity',
      steps: [
        {
          fill: { 'It is spam': '', 'Leave a comment': 'Again and again' },
          turn: { 'It is spam': 'reason_id.0: 1 → 2', 'It is false': [] },
          press: 'Submit',
        },
      ],
    },
  },
  'features/chat/ChatPage.tsx': { form: () => <ChatPage threadId={504} /> },
  'features/collections/setup/AddGeneralDetails.tsx': {
    form: () => <AddGeneralDetails groupId="32" hasCollection />,
    saves: {
      path: 'saveGroupPaymentInfo',
      steps: [
        {
          turn: {
            'Show recent payee donors': 'is_recent_payees_donors: 1 → 0',
            'Show top payee donors': 'is_top_payees_donors: 1 → 0',
            'Enable group payment': 'is_payment_enable: 1 → 0',
          },
          press: 'Next',
        },
        { turn: { 'Account Type *': 'account_type: Savings Account → Current Account' }, press: 'Next' },
        { press: 'Review' },
        { press: 'Save Payment Details' },
      ],
    },
  },
  'features/documents/upload/UploadDocumentWidget.tsx': {
    form: () => <UploadDocumentScreen businessId="1" type="business" onSent={nothing} />,
    saves: {
      path: 'saveBusinessDoc',
      steps: [
        { fill: { 'Document Name *': 'Plan', 'Description *': 'For Sunday' }, press: 'Choose photo' },
        { press: 'From Gallery' },
        { press: 'Done' },
        { press: 'Choose File' },
        { turn: { 'Show to others ?': 'document_data[0][visibility]: 0 → 1' }, press: 'Submit Document' },
        { press: 'Upload document' },
      ],
    },
  },
  'features/events/edit/EventForm.tsx': {
    form: () => <UpdateGroupEvent eventId="3" />,
    saves: {
      path: 'createEvent',
      steps: [
        {
          fill: { 'Registration or Event Link': 'https://example.com/looms' },
          turn: {
            'Event category *': 'event_category: Celebration → Meeting',
            'Event Type': ['event_type: paid → free', 'event_price: 100 → '],
            'Schedule *': 'event_repeat: Not repeat → Daily',
            'Show map to users?': 'show_map: 1 → 0',
            'Event Nature': ['event_nature: offline → online', 'location_id: 1 → '],
            'Would you like to allow users to view attendees list ?': 'allow_attendees: 0 → 1',
          },
          press: 'Submit',
        },
      ],
    },
  },
  'features/events/edit/OrganizerScreen.tsx': { form: () => <OrganizerScreen onAdd={nothing} /> },
  'features/groups/create/CreateGroup.tsx': {
    form: () => <CreateGroup />,
    saves: {
      path: 'createOrUpdateSite',
      steps: [
        {
          fill: { 'Group Name *': 'Chess Club', 'Group Category *': 'Sport', 'Write Description *': 'Thinks ahead' },
          turn: {
            Privacy: 'visibility: false → true',
            'Join Request': 'is_enable_request: false → true',
            'Group post Moderate': 'is_post_moderate: 0 → 1',
            'Group document': 'is_user_document_required: 0 → 1',
            'Security Code': 'is_security_code: 0 → 1',
            'ID card': 'is_idcard_enable: 0 → 1',
            'Group Category *': 'asset_type_id: 32 → 31',
          },
          press: 'Next',
        },
        { press: 'Click here to upload - logo' },
        { press: 'Capture Image From Camera' },
        { fill: { 'I agree to the': '' }, press: 'Create Group' },
      ],
    },
  },
  'features/groups/joining/JoinSheet.tsx': {
    form: () => <JoinSheet group={joinable} send={async () => true} />,
  },
  'features/groups/settings/EditGroupDetails.tsx': {
    form: () => <EditGroupDetails groupId="5" />,
    saves: {
      path: 'createOrUpdateSite',
      steps: [
        {
          turn: { 'Group Category *': 'asset_type_id: 31 → 32', 'ID card': 'is_idcard_enable: 1 → 0' },
          press: 'Privacy',
        },
        {
          turn: {
            'Join Request': 'is_enable_request: true → false',
            'Group post Moderate': 'is_post_moderate: 1 → 0',
            'Group document': 'is_user_document_required: 0 → 1',
            'Security Code': 'is_security_code: 0 → 1',
          },
          press: 'Save',
        },
      ],
    },
  },
  'features/jobs/apply/SendJobApplication.tsx': { form: () => <SendJobApplication jobId="2" referenceBy="" /> },
  'features/jobs/form/JobForm.tsx': {
    form: editJob,
    saves: {
      path: 'createUpdateJob',
      steps: [
        {
          turn: {
            'Workplace Type *': 'workplace_type: Field Work → On Site',
            'Employment Type *': 'employment_type: Full Time → Part Time',
          },
          press: 'UPDATE NOW',
        },
      ],
    },
  },
  'features/letters/HtmlEditorExample.tsx': {
    form: () => (
      <HtmlEditorExample letter={{ ...letter, template: { id: '1', name: 'Invitation', description: '' } }} />
    ),
  },
  'features/marketplace/form/CreateNewAdd.tsx': {
    form: () => <CreateNewAdd />,
    first: 'Next',
    unsent: 'the form of an existing ad has the same',
  },
  'features/marketplace/form/EditExistingAdd.tsx': {
    form: async () => <EditExistingAdd advertisement={await loadAd('1')} />,
    saves: { path: 'addOrUpdateAds', steps: [{ turn: { Type: 'ads_type: 1 → 0' }, press: 'Submit' }] },
  },
  'features/marketplace/form/Videos.tsx': { form: () => <Videos value={[]} onChange={nothing} />, first: 'Add new' },
  'features/news/comments/CommentScreen.tsx': {
    form: () => <CommentScreen item={{ id: '10', type: 'news' }} answered="" />,
  },
  'features/news/writing/AddMoreLocation.tsx': {
    form: () => <AddMoreLocation states={[]} district={[]} onSave={handOn} />,
    saves: {
      steps: [
        {
          turn: { 'All in Gujarat': 'states.0: none → Gujarat', Surat: 'district.0: none → Surat' },
          press: 'Save',
        },
      ],
    },
  },
  'features/news/writing/NewsSettings.tsx': {
    form: () => <NewsSettings />,
    saves: {
      path: 'saveUserInterestinNews',
      steps: [{ turn: { Community: 'category_ids:  → 701' }, press: 'Save' }],
    },
  },
  'features/news/writing/WriteNewsScreen.tsx': {
    form: async () => {
      const { data } = await ask(newsDetails, { news_id: '10' });
      return <WriteNewsScreen article={data.newsDetails} />;
    },
    saves: {
      path: 'createUpdateNews',
      steps: [
        {
          turn: {
            'News Category': 'category_id: 703 → 701',
            'Comment Allowed?': 'comment_allowed: 1 → 0',
            'Breaking News?': 'is_breaking: 0 → 1',
            'Featured News?': 'is_featured: 1 → 0',
          },
          press: 'Publish',
        },
      ],
    },
  },
  'features/posts/composer/AddNewPostPage.tsx': { form: () => <AddNewPostPage /> },
  'features/posts/composer/ExternalLinkSheet.tsx': { form: () => <ExternalLinkSheet link="" onChange={nothing} /> },
  'features/posts/pinned/ReportDialog.tsx': {
    form: () => <ReportDialog postId="1" reasons={reasons} />,
    first: 'It is spam',
    saves: {
      path: 'reportPost',
      steps: [
        {
          fill: { 'Report Reason': 'Again and again' },
          turn: { 'Select a reason': 'reason_id.0: 1 → 2' },
          press: 'Report',
        },
      ],
    },
  },
  'features/profile/contact/ContactUsScreen.tsx': { form: () => <ContactUsScreen /> },
  'features/profile/edit/CodeSheet.tsx': {
    form: () => <CodeSheet phone="9876543210" countryCode="91" onVerified={nothing} />,
  },
  'features/profile/edit/useProfileSaves.tsx': {
    form: () => <UserEditProfile />,
    saves: {
      path: 'saveprofile',
      steps: [
        {
          turn: {
            Gender: 'gender: 2 → 1',
            'Willing to donate blood!': 'is_blood_donor: 1 → 0',
            Notifications: 'notification: 1 → 0',
            'Looking for jobs': 'looking_for_job: 0 → 1',
            'Hiring for job': 'is_hiring: 0 → 1',
          },
          press: 'Save',
        },
      ],
    },
  },
  'features/profile/settings/AccountDeleteDialog.tsx': {
    form: () => <AccountDeleteDialog />,
    unsent: 'a reason on offer is written into the field',
  },
  'features/profile/settings/UserDynamicSettings.tsx': {
    form: () => <UserDynamicSettings />,
    saves: {
      path: 'saveDyanmicSettings',
      steps: [
        {
          turn: Object.fromEntries(
            profileSwitches.map((name, index) => [name, `setting_data.${index}.value: true → false`]),
          ),
          press: 'Save',
        },
      ],
    },
  },
  'features/quotes/layers/useDraft.ts': {
    form: () => <WriteQuote openingSource="bottomTab" />,
    unsent: 'they are for the look of the picture',
  },
  'features/quotes/preview/PreviewQuote.tsx': {
    form: () => <PreviewQuote {...quote} picture={new File([], 'quote.png')} />,
  },
  'features/school/tasks/CreateTaskSchool.tsx': { form: () => <CreateTaskSchool siteId="5" /> },
  'features/surveys/answer/ReviewQueScreens.tsx': {
    form: () => <ReviewQueScreens isClassic questions={[{ ...question, answer_type: 'Textbox', option_lists: [] }]} />,
  },
  'features/surveys/wizard/CreateSurvey.tsx': {
    form: () => <CreateSurvey siteId="32" surveyId="19" groupName="Weavers" groupPicture="" />,
    saves: {
      path: 'createUpdateSurvey',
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
        {
          turn: { 'Right answer: Yes, always': 'questions.0.right_answer: Yes, always → Never' },
          press: 'Next',
        },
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
          // For everybody, the others mean nothing.
          leave: 'Target Audience',
          press: 'Next',
        },
        { press: 'Publish' },
      ],
    },
  },
};
