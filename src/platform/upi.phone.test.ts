import { expect, test, vi } from 'vitest';
import { openOutside } from './links';
import { payByUpi } from './upi';

vi.mock('./device', () => ({ isPhone: true }));
vi.mock('./links', () => ({ openOutside: vi.fn() }));

test('a phone offers its own apps, and coming back from them tells nothing', async () => {
  const page = new EventTarget();
  vi.stubGlobal('document', page);
  vi.stubGlobal('addEventListener', page.addEventListener.bind(page));
  vi.stubGlobal('removeEventListener', page.removeEventListener.bind(page));
  const pay = () =>
    payByUpi({ name: '' }, { payee: 'club@bank', payeeName: 'Craft & Co', reference: '7', amount: '250' });

  vi.mocked(openOutside).mockResolvedValue(false);
  expect(await pay()).toBe('noApps');
  expect(openOutside).toHaveBeenLastCalledWith('upi://pay?pa=club%40bank&pn=Craft%20%26%20Co&tn=7&am=250.00&cu=INR');

  vi.mocked(openOutside).mockResolvedValue(true);
  const end = pay();
  await new Promise((resolve) => setTimeout(resolve));
  page.dispatchEvent(new Event('focus'));
  expect(await end).toBe('noResponse');

  // An iPhone can report the return before the app's opening.
  vi.mocked(openOutside).mockImplementation(async () => page.dispatchEvent(new Event('focus')));
  expect(await pay()).toBe('noResponse');
});
