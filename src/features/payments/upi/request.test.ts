import { expect, test } from 'vitest';
import type { UpiFailure, UpiResponse } from '@/platform/upi';
import { mayHavePaid, upiRequestOf } from './request';

test('the money goes to whom the order’s link names, with its reference', () => {
  const link = 'upi://pay?pa=club@bank&pn=Varnaks%20Club&tn=Order+7%26a&am=1.00&cu=INR';
  const request = { payee: 'club@bank', payeeName: 'Varnaks Club', reference: 'Order 7&a', amount: '250' };
  expect(upiRequestOf(link, '250')).toEqual(request);
});

const answer = (status: UpiResponse['status']): UpiResponse => ({
  status,
  transactionId: '',
  responseCode: '',
  referenceId: '',
  approvalNo: '',
});
test.each<[UpiResponse | UpiFailure, boolean]>([
  ...(['success', 'submitted', 'other'] as const).map((status): [UpiResponse, boolean] => [answer(status), true]),
  [answer('failure'), false],
  ...(['noResponse', 'unknown'] as const).map((end): [UpiFailure, boolean] => [end, true]),
  ...(['noApps', 'notInstalled', 'cancelled', 'invalid'] as const).map((end): [UpiFailure, boolean] => [end, false]),
])('after %j the money may have left: %s', (end, isPossible) => expect(mayHavePaid(end)).toBe(isPossible));
