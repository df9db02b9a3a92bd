import { expect, test, vi } from 'vitest';
import { openPayPage, openPayWindow } from './payPage';
import { playedAnswer } from './played';
import { payByUpi } from './upi';

vi.mock('./played', () => ({ playedAnswer: vi.fn() }));

const options = {
  title: '',
  question: { text: '', yes: '', no: '' },
  endings: ['https://club.example/payment/success'],
};

/** A window that goes through these addresses. Null is one of another site, which browsers don't tell. */
function visit(addresses: (string | null)[]) {
  const page = {
    closed: false,
    close: vi.fn(() => {
      page.closed = true;
    }),
    location: {
      replace: () => {},
      get href() {
        const [address] = addresses.length > 1 ? addresses.splice(0, 1) : addresses;
        if (address === null) throw new Error('another site');
        return address;
      },
    },
  };
  vi.stubGlobal('window', { open: () => page });
  return page;
}

test('only an address that begins with a success page ends the payment', async () => {
  vi.useFakeTimers();
  const back = 'https://club.example/payment/success';
  const page = visit(['about:blank', null, `https://gateway.example/?back=${back}`, `${back}?order=7`]);
  const { ended } = openPayPage('https://gateway.example/', options)!;
  await vi.advanceTimersByTimeAsync(1000);
  expect(page.close).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1000);
  expect(await ended).toBe('reached');
  expect(page.closed).toBe(true);

  const closed = visit([null]);
  const byHand = openPayPage('https://gateway.example/', options)!;
  closed.closed = true;
  await vi.advanceTimersByTimeAsync(1000);
  expect(await byHand.ended).toBe('closed');
  vi.useRealTimers();

  const refused = visit([null]);
  expect(openPayPage('javascript:alert(1)', options, openPayWindow())).toBeNull();
  expect(refused.closed).toBe(true);
});

test.each([
  ['club@bank', '250', 'cancelled'],
  ['club@bank', '99.50', 'cancelled'],
  ['club', '250', 'invalid'],
  ['club@bank@other', '250', 'invalid'],
  ['club@bank', '0.5', 'invalid'],
  ['club@bank', '100000.01', 'invalid'],
  ['club@bank', '1.005', 'invalid'],
  ['club@bank', '-5', 'invalid'],
])('a payment to %s of %s ends as %s', async (payee, amount, end) => {
  vi.mocked(playedAnswer).mockResolvedValue(null);
  expect(await payByUpi({ name: 'Sample Pay' }, { payee, payeeName: 'Club', reference: '7', amount })).toBe(end);
});
