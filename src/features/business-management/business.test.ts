import { beforeEach, expect, test } from 'vitest';
import { ask } from '@/api/ask';
import { type BusinessDataList, businessDetails, getBusinessDetails } from '@/api/businesses';
import { saveBusinessCategories } from '@/api/businessManagement';
import { getBusinessListing } from '@/api/directory';
import { getProfile } from '@/api/profile';
import { orFail } from '@/core/Cubit';
import { Pref } from '@/core/Pref';
import { startBackend } from '@/testing/backend';
import { change } from './change';
import { BusinessCubit, OwnerInfoCubit } from './shared';

const backend = startBackend();
const ASHA = '1.test';
const signIn = (token: string) => Pref.setString(Pref.loginToken, token);
const stored = async () => (await ask(getBusinessDetails, { business_id: '1' })).data;
const operations = () => backend().received.map(({ operation }) => operation);

beforeEach(async () => {
  await signIn(ASHA);
  await Pref.setString(Pref.myBusinessData, '');
});

/** Returns what the editor sends if nothing has been changed. */
function untouched(business: BusinessDataList) {
  const { social_profiles, metatags, year_of_establishment, ...own } = business;
  return {
    ...own,
    ...social_profiles,
    metatags,
    parent_category: own.parent_category_name,
    description: own.descriptions,
    email_id: own.email,
    establishment_year: year_of_establishment,
    website_url: own.website,
    location_id: '0',
    business_activities: [],
    working_hours: { timezone: 'Asia/Dubai' },
  };
}

test('the copy of the own business answers until a change, which every list and the profile show', async () => {
  const cubit = new BusinessCubit();
  const seen: string[] = [];
  cubit.listen(({ name }) => seen.push(name));
  const first = orFail(await cubit.getBusinessDetails('1')).model;
  expect(orFail(await cubit.getBusinessDetails('1')).model).toEqual(first);
  expect(operations()).toEqual(['getBusinessDetails']);
  expect(seen).toEqual(['LoadingState', 'BusinessDetailsSuccessState', 'LoadingState', 'BusinessDetailsSuccessState']);

  const [weaving, dyeing, yarn] = first.data.business_activities;
  const wrong = await cubit.saveBusiness({ ...untouched(first.data), establishment_year: '2999' });
  expect(wrong).toMatchObject({ name: 'ErrorState', errorMsg: 'Please check the year.' });
  orFail(
    await cubit.saveBusiness({
      ...untouched(first.data),
      name: 'Patel Looms',
      business_activities: [
        { id: weaving!.id, activity_title: 'Weaving', operation: 'delete' },
        { id: dyeing!.id, activity_title: 'Plant dyes', operation: '' },
        { id: 0, activity_title: 'Classes', operation: '' },
      ],
      working_hours: {
        mon_open_close: '1',
        mon_start_time: '9:30',
        mon_start_time_am_pm: 'AM',
        mon_end_time: '1:00',
        mon_end_time_am_pm: 'PM',
        sun_open_close: '0',
        timezone: 'Asia/Dubai',
      },
    }),
  );

  const { data } = orFail(await cubit.getBusinessDetails('1')).model;
  expect(data.business_activities.map(({ activity_title }) => activity_title)).toEqual([
    'Plant dyes',
    yarn!.activity_title,
    'Classes',
  ]);
  expect(data.hoursOperation).toHaveLength(7);
  expect(data.hoursOperation[0]).toEqual({
    name: 'Monday',
    start_time: '9:30 AM',
    end_time: '1:00 PM',
    open_close: 'Open',
  });
  expect((await ask(getProfile)).data).toMatchObject({ business_name: 'Patel Looms' });
  const list = { category_id: 'handlooms', page: '1', sortBy: 'AtoZ', all: '0' } as const;
  const listed = (await ask(getBusinessListing, list)).data.businesses;
  expect(listed.map(({ name }) => name)).toContain('Patel Looms');
});

test('an owner keeps the children that are sent, and the last owner stays', async () => {
  const cubit = new OwnerInfoCubit();
  const { owners } = await stored();
  const { data } = orFail(await cubit.getOwnerInfo(owners[0]!.id)).model;
  const { id, children, ...profile } = data;
  const [diya] = children;
  const { model } = orFail(
    await cubit.editOwner({
      ...profile,
      id,
      business_id: 1,
      photo: null,
      social_activities: [],
      children: [
        { id: diya!.id, children_name: 'Diya Patel', operation: 'update' },
        { id: 0, children_name: 'Mira', operation: 'add' },
        // Without an id, nobody can tell which child to update.
        { id: 0, children_name: 'Kabir', operation: 'update' },
      ],
    }),
  );
  expect(model.data?.children).toEqual([
    { id: diya!.id, children_name: 'Diya Patel' },
    { id: expect.any(Number), children_name: 'Mira' },
  ]);
  expect(model.data).toMatchObject({ photo_thumbnail: profile.photo_thumbnail, social_activities: [] });

  const business = new BusinessCubit();
  expect(orFail(await business.deleteOwner(owners[1]!.id, 1)).index).toBe(1);
  const refused = await business.deleteOwner(id, 0);
  expect(refused).toMatchObject({ errorMsg: 'A business needs at least one owner.' });
  expect((await stored()).owners).toHaveLength(1);
});

test('a category is stored once however often it comes, six are too many, and nobody changes a business of others', async () => {
  const save = (...sub_category_ids: number[]) => change(saveBusinessCategories, { business_id: 1, sub_category_ids });
  await save(108, 110, 108);
  const [clothing] = (await stored()).category_hierarchy;
  expect(clothing!.sub_category.map(({ id }) => id)).toEqual([108, 110]);
  await expect(save(102, 103, 104, 105, 106, 108)).rejects.toThrow('Please choose at most 5 categories.');
  await signIn('2.test');
  await expect(save(102)).rejects.toThrow('This business isn’t yours.');
});

test('a record is read whatever it leaves out, and reads the same from the copy on the device', () => {
  const reply = businessDetails({ status: 1, data: { id: 7, verified: 1, social_profiles: [], owners: null } });
  expect(reply.data).toMatchObject({
    id: 7,
    verified: 1,
    user_id: '',
    products: [],
    owners: [],
    languages: [],
    social_profiles: { facebook_url: null },
    rating: { avg_rating: null, reviews: [] },
  });
  expect(Object.keys(reply.data)).toHaveLength(61);
  expect(businessDetails(JSON.parse(JSON.stringify(reply)))).toEqual(reply);
});
