import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';

const FORM = /<Form(Screen)?\b|use(UnsavedChanges|UnloadQuestion)\(/;
const TEXT_FIELD =
  /<(\w*Text\w*Field\w*|(Labelled|Multiline)Field|PhoneNumberInputField|CustomInput|HtmlEditor|textarea|input)\b/;
/** Others only hand on what is typed. */
const KEEPS_TEXT = /\buse(State|Observable|Outbox)\b/;

/** Files with fields that have nothing to lose, or that belong to a form of the table. */
const others = {
  'the frame of forms': [
    'components/Form.tsx',
    'components/StepPage.tsx',
    'components/useUnsavedChanges.ts',
    'features/authentication/AuthPage.tsx',
  ],
  'a part of a form': [
    'features/authentication/phone/PhoneRow.tsx',
    'features/events/edit/PlaceFields.tsx',
    'features/groups/create/AddCoverPhoto.tsx',
    'features/marketplace/form/SubmitAFreeAddPage2.tsx',
    'features/profile/edit/ProfileForm.tsx',
    'features/surveys/wizard/QuestionChoiceUI.tsx',
    'features/surveys/wizard/TargetedAudience.tsx',
  ],
  'a search or a filter': [
    'components/ListSelection.tsx',
    'features/group-page/members/MemberSearchBox.tsx',
    'features/marketplace/lists/MarketPlaceFilterPage.tsx',
  ],
  'nothing is typed': [
    'components/picking/CropScreen.tsx',
    'features/group-page/members/TagGroupMember.tsx',
    'features/rewards/claim/ClaimOfferSuccessPage.tsx',
  ],
  'numbers, codes and passwords are soon typed again': [
    'features/authentication/login/LoginWithMobile.tsx',
    'features/authentication/password/ChangePasswordScreen.tsx',
    'features/authentication/password/NewPassword.tsx',
    'features/authentication/phone/CodeForm.tsx',
    'features/authentication/social/SendOtpScreen.tsx',
    'features/collections/paying/PayFrequentlyScreen.tsx',
    'features/collections/paying/PayGroupScreen.tsx',
  ],
  'a back press doesn’t close it': ['features/group-page/joining/CancelReasonDialog.tsx'],
};

test('every form stands in the table of src/testing/forms.tsx', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(
    (path) => /\.tsx?$/.test(path) && !/^(testing|gallery|components.fields)\b|\.(test|gallery)\./.test(path),
  );
  const found = files.filter((path) => {
    const source = readFileSync(`src/${path}`, 'utf8');
    return FORM.test(source) || (TEXT_FIELD.test(source) && KEEPS_TEXT.test(source));
  });
  const table = readFileSync('src/testing/forms.tsx', 'utf8');
  const known = [...table.matchAll(/^ {2}'(.+\.tsx?)': \{/gm)].map(([, path]) => path!);
  const paths = found.map((path) => path.replaceAll('\\', '/'));
  expect(paths.sort(), 'put a new form there, or tell here why it has nothing to lose').toEqual(
    [...known, ...Object.values(others).flat()].sort(),
  );
});
