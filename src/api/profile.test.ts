import { beforeEach, expect, test } from 'vitest';
import type { Loose } from '@/core/record';
import { signInAs, startBackend } from '@/testing/backend';
import { ask } from './ask';
import { myJobs } from './jobs';
import { getProfile, saveProfile, saveUpdateLookingforJob } from './profile';

startBackend();
beforeEach(() => signInAs(1));

const own = async () => (await ask(getProfile)).data;

test('a profile that is saved as it came stays as it was, and a change takes nobody else’s e-mail', async () => {
  const before = await own();
  expect((await ask(saveProfile, before)).data).toEqual(before);
  await expect(ask(saveProfile, { ...before, email: 'Rohan@example.com' })).rejects.toThrow(
    'This e-mail belongs to another member.',
  );
  await ask(saveProfile, { ...before, interest: 'Chess', is_hiring: 1 });
  expect(await own()).toEqual({ ...before, interest: 'Chess', is_hiring: 1 });
});

test('job details go back by the ids of their places', async () => {
  await signInAs(2);
  const [details] = (await ask(myJobs)).data;
  expect(details!.qualification).toContain('Diploma in Weaving');
  const save = (locations: Loose[], id: Loose) =>
    ask(saveUpdateLookingforJob, {
      qualification: 'Any',
      experience: '5',
      workplace_type: 'Remote',
      employment_type: 'Full Time',
      skills: 'Weaving, Sales',
      locations: locations.map(String),
      id: String(id),
    });
  const places = details!.job_location;
  await expect(
    save(
      places.map(({ id }) => id),
      details!.id,
    ),
  ).rejects.toThrow('This place is unknown.');
  await save(
    places.map(({ location_id }) => location_id),
    details!.id,
  );
  expect((await ask(myJobs)).data).toMatchObject([
    { id: details!.id, workplace_type: 'Remote', jobskill: [{ skill_name: 'Weaving' }, { skill_name: 'Sales' }] },
  ]);
  await signInAs(1);
  expect((await ask(myJobs)).data).toEqual([]);
});
