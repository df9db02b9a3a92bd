import { expect, test } from 'vitest';
import { startBackend } from '@/testing/backend';
import { loadEvent } from './store';

const backend = startBackend();

test('a record that names no event has failed, so that no form begins with it', async () => {
  backend().trouble('eventDetails', { body: { status: 1, message: '', data: { id: null, title: null } } });
  await expect(loadEvent('1')).rejects.toMatchObject({ kind: 'reply' });
  expect((await loadEvent('1')).title).not.toBe('');
});
