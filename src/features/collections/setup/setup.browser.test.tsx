import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { doubtRefresh } from '@/api/sendChange';
import { sent, signInAs, startBackend } from '@/testing/backend';
import { openPage, toldText } from '@/testing/openPage';
import { loseReply } from '@/testing/replies';
import { groupsSeed } from '../../../../backend/data/groups';
import { uploadsSeed } from '../../../../backend/files';
import { AddGeneralDetails } from './AddGeneralDetails';

const backend = startBackend();

test('a second try keeps the account and the papers that another device has saved since the first', async () => {
  await signInAs(1);
  const { tap, closed } = await openPage(<AddGeneralDetails groupId="32" hasCollection />);
  const bank = page.getByLabelText('Bank Name *');
  await page.getByLabelText('Payment Button Name *').fill('Give');
  await tap('Next');
  const name = (bank.element() as HTMLInputElement).value;
  await bank.fill('Typed and turned back');
  await bank.fill(name);
  await page.getByLabelText(/Aadhar Number/).fill('432143214321');
  await tap('Next');
  await tap('Review');
  loseReply('/saveGroupPaymentInfo');
  await tap('Save Payment Details');
  await expect.poll(toldText).toContain('No connection');

  const store = backend().store;
  const saved = () => store.of(groupsSeed).groups.find(({ id }) => id === 32)!.collection!;
  const elsewhere = { bank_name: 'New Bank', account_no: '999988887777', authorized_person_panno: 'ZZZZZ9999Z' };
  Object.assign(saved().fields, elsewhere);
  const papers = store.of(uploadsSeed);
  for (const paper of ['pancard', 'aadhar_frontside'] as const)
    saved().documents[paper] = papers.keep(new File([`New ${paper}`], 'new.pdf'));
  const loads = sent('paymentDetails').length;
  doubtRefresh.raise();
  await expect.poll(() => sent('paymentDetails').length).toBeGreaterThan(loads);
  await tap('Save Payment Details');
  await expect.poll(() => closed.mock.calls).toEqual([['update']]);
  expect(saved().fields).toMatchObject({
    ...elsewhere,
    payment_button_name: 'Give',
    authorized_person_aadhar: '432143214321',
  });
  for (const paper of ['pancard', 'aadhar_frontside'] as const)
    expect(await papers.find(saved().documents[paper]!)!.text()).toBe(`New ${paper}`);
});
