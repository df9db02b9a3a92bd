import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { ViewGroup } from '@/features/group-page';
import { rootStack } from '@/navigation/PageStack';
import { signInAs, startBackend } from '@/testing/backend';
import { holdReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';

const backend = startBackend();
const button = (name: string | RegExp) => page.getByRole('button', { name });

beforeEach(async () => {
  rootStack.reset(null);
  await showStack();
});

test.each([
  ['the creator of a group sees what everybody has paid', 1, ''],
  ['whoever didn’t create a group sees only what they have paid themselves', 2, '2'],
])('%s, in every order', async (_, member, wanted) => {
  await signInAs(member);
  const collection = holdReply('/paymentDetails');
  rootStack.reset(<ViewGroup groupId="32" />);
  await collection();
  await button('Group menu').click();
  await button(/^Payment Collection/).click();
  await button('Lowest First').click();
  const asked = () =>
    backend()
      .received.filter(({ operation }) => operation === 'paymentTransactions')
      .map(({ values }) => [values.site_id, values.sortBy, values.user_id]);
  await expect.poll(asked).toEqual([
    ['32', 'latest', wanted],
    ['32', 'less', wanted],
  ]);
  await button('Recent Payees').click();
  await expect.element(page.getByText('Former member')).toBeVisible();
});
