/*
 * Collects the choices that reach the app as English texts, from its own option lists and from
 * back end replies, and checks that each has a translation in both languages.
 */
import { expect, test } from 'vitest';
import { ask } from '@/api/ask';
import { getCategory } from '@/api/directory';
import { designationList } from '@/api/groupPage';
import { getSubAssetByAsset } from '@/api/groups';
import { getCategoryAndModKeywords } from '@/api/posts';
import { employmentTypeList, getEducation, workplaceTypeList } from '@/components/career/options';
import { choiceText } from '@/core/choiceText';
import { globals } from '@/core/globals';
import { signInAs, startBackend } from '@/testing/backend';
import { labelsIn } from './labels';

startBackend();

test('what is sent in English whatever the member reads has its Hindi and Gujarati', async () => {
  await signInAs(1);
  const sent = [
    ...employmentTypeList,
    ...workplaceTypeList,
    ...getEducation().map(({ name }) => name),
    ...(await ask(getCategoryAndModKeywords)).data.categories,
    ...(await ask(getSubAssetByAsset)).data.map(({ name }) => name),
    ...(await ask(getCategory, { key: 'surveyCategory' })).data,
    ...(await ask(getCategory, { key: 'document_category' })).data,
    ...(await ask(designationList, { site_id: '6' })).data.map(({ name }) => name),
  ];
  for (const language of ['hi', 'gu'] as const) {
    // Must be set before choiceText is called, since the labels of the language are taken from
    // here.
    globals.languageLabelsString = JSON.stringify(labelsIn(language));
    // A text without a label comes back unchanged. Comparing with an empty list makes a failure
    // name the texts that lack one.
    expect(sent.filter((text) => choiceText(text) === text)).toEqual([]);
  }
});
