import { expect, test, vi } from 'vitest';
import { messages } from '@/core/MyApp';
import { pickPhoto } from './pick';

const takePhoto = vi.hoisted(() => vi.fn());
vi.mock('@/platform/device', async (original) => ({ ...(await original<object>()), isPhone: true }));
vi.mock('@capacitor/camera', async (original) => ({ ...(await original<object>()), Camera: { takePhoto } }));

test.each([
  ['OS-PLUG-CAMR-0003', /may not use the camera/],
  ['OS-PLUG-CAMR-0010', /could not be opened/],
])('whoever gets no photo reads why: %s', async (code, said) => {
  messages.set([]);
  takePhoto.mockRejectedValue(Object.assign(new Error(), { code }));
  expect(await pickPhoto('camera')).toBeNull();
  expect(messages.value).toMatchObject([{ text: expect.stringMatching(said) }]);
});
