/*
 * Tests the members' pages in a real browser against a backend for tests. Each test signs somebody
 * in, puts a page on the root stack and then acts through roles and visible names, as a user
 * would. Besides the screen, the tests check which requests were sent and what the callbacks were
 * told. Some answers are refused or lost on purpose, to see what the pages keep and what they
 * report.
 */
import type { ReactNode } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { ask } from '@/api/ask';
import { getSite } from '@/api/groups';
import { MyApp, messages } from '@/core/MyApp';
import { pauses } from '@/core/pauses';
import { rootStack } from '@/navigation/PageStack';
import { asked, signInAs, startBackend } from '@/testing/backend';
import { button } from '@/testing/openPage';
import { loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { GroupManagementScreen } from './GroupManagementScreen';
import { GroupMembers } from './GroupMembers';
import { TagGroupMember } from './TagGroupMember';

const backend = startBackend();
// The pause decides when typed text is searched for; the tagging test relies on two quick inputs
// falling within it.
pauses.typing = 300;
/**
 * Shared by the tests, so its calls have to be cleared before each one.
 */
const onChange = vi.fn();
/**
 * Without exact, a name would also match as part of a longer one.
 */
const section = (name: string) => page.getByRole('region', { name, exact: true });
/**
 * Undefined while there is no message, which lets a poll wait for the first.
 */
const lastMessage = () => messages.value.at(-1)?.text;

/**
 * Calls screen only after signing in, so that requests made while building the page are sent as
 * that member.
 */
async function open(member: number, screen: () => ReactNode | Promise<ReactNode>): Promise<void> {
  await signInAs(member);
  rootStack.reset(await screen());
}
/**
 * Passing null for members makes the page load them itself.
 */
const openMembers = (member: number, id: string) =>
  open(member, async () => (
    <GroupMembers group={(await ask(getSite, { id })).data} members={null} onChange={onChange} />
  ));

// The mock, the message and the stack belong to the whole module and would otherwise carry over
// from one test to the next.
beforeEach(async () => {
  onChange.mockClear();
  MyApp.hideMessage();
  rootStack.reset(null);
  await showStack();
});

test('the members of a private group are for one another only', async () => {
  await openMembers(2, '5');
  await expect.element(section('Creator(Admin)')).toHaveTextContent('Asha Patel');
  // Members who haven't joined the group can send a message, but no letter.
  await expect.element(button('Message: Asha Patel')).toBeVisible();
  await expect.element(button('Letter: Asha Patel')).not.toBeInTheDocument();
  await expect.element(section('Members')).not.toBeInTheDocument();
  // Hiding the section isn't enough: the members must not even be requested.
  expect(asked('searchSiteMembers')).toEqual([]);

  // The creator of the same group sees the members, and has no button to write to herself.
  await openMembers(1, '5');
  await expect.element(section('Members')).toBeVisible();
  await expect.element(button('Message: Asha Patel')).not.toBeInTheDocument();
  await expect.element(button('Group Management')).toBeVisible();
});

test('roles are shown to managers only', async () => {
  await openMembers(1, '6');
  // An ordinary member gets an empty role, which leaves the separator and the designation.
  await expect.element(section('Management')).toHaveTextContent('| President');
  await expect.element(section('Management')).not.toHaveTextContent('Manager |');
  // Member 102 is one of the managers, so the role appears before the separator.
  await openMembers(102, '6');
  await expect.element(section('Management')).toHaveTextContent('Manager | President');
  await expect.element(section('Creator(Admin)')).toHaveTextContent('Creator');
});

test('a message waits for its own person until it has been sent', async () => {
  await openMembers(1, '6');
  const text = page.getByRole('textbox', { name: 'Please leave Message..' });
  await button('Message: Amit Bhatt').click();
  // Blanks alone count as no message.
  await text.fill('  ');
  await button('Submit').click();
  await expect.element(text).toHaveAccessibleDescription('Please enter your message');
  await text.fill('See you on Sunday');
  await button('Close').click();
  await button('Message: Hansa Doshi').click();
  // The draft typed for one person must not turn up in the form of another.
  await expect.element(text).toHaveValue('');
  await button('Close').click();

  await button('Message: Amit Bhatt').click();
  // With the reply lost, nobody can tell whether the message arrived. The text therefore has to
  // stay for a second try.
  loseReply('/sendMessage');
  await button('Submit').click();
  await expect.poll(lastMessage).toContain('may have arrived');
  await expect.element(text).toHaveValue('See you on Sunday');
  await button('Submit').click();
  await expect.poll(lastMessage).toBe('Your message has been sent successfully');
  expect(asked('sendMessage').at(-1)).toMatchObject({ message: 'See you on Sunday', user_id: '102' });
});

test('the search goes by the text that was sent, also on later pages', async () => {
  await openMembers(1, '6');
  const field = page.getByRole('textbox', { name: 'Search Member' });
  await field.fill('am');
  // Filling the field alone starts no search; up to here only the unfiltered list was asked for.
  expect(asked('searchSiteMembers').every(({ searchText }) => searchText === '')).toBe(true);
  await userEvent.keyboard('{Enter}');
  // “Amin” contains “am”, whereas “Asmita Parikh” doesn't, so the two names show that the filter
  // works.
  await expect.element(section('Members')).toHaveTextContent('Charu Amin');
  await expect.element(section('Members')).not.toHaveTextContent('Asmita Parikh');
  await field.fill('nobody at all');
  await userEvent.keyboard('{Enter}');
  await expect.element(page.getByText(/looks through “Members” only/)).toBeVisible();
  // Clearing searches at once, without the Enter key.
  await button('Clear').click();
  await expect.element(section('Members')).toHaveTextContent('Asmita Parikh');
  // A set keeps the order of first appearance and drops repeats, so later pages and the return to
  // the empty text add nothing. A half-typed text would show up as a fourth entry.
  const texts = new Set(asked('searchSiteMembers').map(({ searchText }) => searchText));
  expect([...texts]).toEqual(['', 'am', 'nobody at all']);
});

test('the creator removes members with a reason, and a refusal removes nobody', async () => {
  await open(5, () => <GroupManagementScreen siteId="6" onRemoved={onChange} />);
  const remove = page.getByRole('button', { name: /^Remove: / });
  // The group has two managers, so more than two buttons mean that the other members have loaded
  // as well.
  await expect.poll(() => remove.elements().length).toBeGreaterThan(2);
  await button('Remove: Amit Gandhi').click();
  await button('Remove member').click();
  await expect
    .element(page.getByRole('textbox', { name: 'Reason' }))
    .toHaveAccessibleDescription('Please enter reason');
  await page.getByRole('textbox', { name: 'Reason' }).fill('Moved away');
  // Stands for a backend that answers but refuses. Its own message is shown, and onChange isn't
  // called.
  backend().trouble('removeGroupMember', { body: { status: 0, message: 'Not today.' } });
  await button('Remove member').click();
  await expect.poll(lastMessage).toBe('Not today.');
  expect(onChange).not.toHaveBeenCalled();

  await button('Remove: Amit Gandhi').click();
  await page.getByRole('textbox', { name: 'Reason' }).fill('Moved away');
  // This time the removal takes effect and only the reply is lost. The page still has to end with
  // the member gone, “Done” shown and a single call of onChange.
  loseReply('/removeGroupMember');
  await button('Remove member').click();
  await expect.element(button('Remove: Amit Gandhi')).not.toBeInTheDocument();
  expect(lastMessage()).toBe('Done');
  expect(onChange).toHaveBeenCalledOnce();
  // Scrolls a little further at every poll, which brings in the remaining pages before the rows
  // are counted.
  const scrollOn = () => {
    document.querySelector('main')!.scrollBy(0, 9000);
    return remove.elements().length;
  };
  // Two managers and 30 of 31 others
  await expect.poll(scrollOn).toBe(32);
});

test('the form shows what a member is', async () => {
  await open(5, () => <GroupManagementScreen siteId="6" onRemoved={onChange} />);
  const designation = page.getByRole('combobox', { name: 'Designation Name' });
  const role = page.getByRole('combobox', { name: 'Roles' });
  // The role is listed so that it can be displayed, but nobody can be given it.
  await expect.element(role.getByRole('option', { name: 'Creator' })).toBeDisabled();
  await button('Edit: Amit Bhatt').click();
  await expect.element(button(/^Member Name/)).toHaveTextContent('Amit Bhatt');
  // Both values come from matching the member's ids against the loaded choices.
  await expect.element(designation).toHaveDisplayValue('President');
  await expect.element(role).toHaveDisplayValue('Manager');
  await button('Edit: Hansa Doshi').click();
  // This member has a designation in the group's own words, which also brings up the text field
  // for it.
  await expect.element(designation).toHaveDisplayValue('Custom Designation');
  await expect.element(page.getByRole('textbox', { name: 'Custom Designation' })).toBeVisible();
  // The name contains “parent”, so the field for the class standard appears.
  await designation.selectOptions('Parent');
  await expect.element(page.getByRole('textbox', { name: 'Class standard *' })).toBeVisible();

  // Opens the search page on top of the form; picking somebody closes it and fills in the name.
  await button(/^Member Name/).click();
  await page.getByRole('textbox', { name: 'Search here' }).fill('charu');
  await button('Charu Amin').click();
  await expect.element(button(/^Member Name/)).toHaveTextContent('Charu Amin');
});

test('tagged members are told after every change', async () => {
  const onTag = vi.fn();
  // The id has to be the one the backend uses for this member, because the checkbox is ticked by
  // comparing ids.
  const tagged = [{ id: '115', name: 'Hansa Doshi', profile_pic: '', profile_url: '' }];
  await open(1, () => <TagGroupMember siteId="6" tagged={tagged} onTag={onTag} />);
  await expect.element(page.getByText('Type a name to search')).toBeVisible();
  // The text is inserted wherever the focus is, so the field is clicked first.
  await page.getByRole('textbox').click();
  // Typed at once: between two calls, a busy machine may take longer than the search waits.
  for (const letters of ['do', 'shi']) document.execCommand('insertText', false, letters);
  await expect.element(page.getByRole('checkbox', { name: 'Hansa Doshi' })).toBeChecked();
  // Both halves arrive within the typing pause, so a single request for the whole word is
  // expected.
  expect(asked('suggestSiteMembers').map(({ searchText }) => searchText)).toEqual(['doshi']);
  // Uses the chip instead of the checkbox, and both must show the change.
  await button('Remove: Hansa Doshi').click();
  await expect.element(page.getByRole('checkbox', { name: 'Hansa Doshi' })).not.toBeChecked();
  expect(onTag).toHaveBeenLastCalledWith([]);
  await page.getByRole('textbox').fill('amit');
  await page.getByRole('checkbox', { name: 'Amit Bhatt' }).click();
  await page.getByRole('checkbox', { name: 'Amit Gandhi' }).click();
  // The names come in the order of the clicks, and the last call holds the whole choice, not just
  // the latest member.
  expect(onTag.mock.lastCall![0].map(({ name }: { name: string }) => name)).toEqual(['Amit Bhatt', 'Amit Gandhi']);
});
