/*
 * Drives the ticket, the scanners and the business card in a browser against a test back end.
 * Codes are fed in through a broadcast channel in place of a camera, and saved pictures are caught
 * in `files`. Tests change the back end's store directly to play a second host or a guest who
 * leaves. Before each test the member signs in anew and the page stack is cut down to one plain
 * page, so a stack of length one later means that scanner and sheet are gone.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { ask } from '@/api/ask';
import { type EventDetailsData, eventDetails } from '@/api/events';
import { MyApp, messages } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { rootStack } from '@/navigation/PageStack';
import { codeDetector } from '@/platform/codeScanner';
import { signInAs, startBackend } from '@/testing/backend';
import { button } from '@/testing/openPage';
import { loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { eventsSeed } from '../../../../backend/data/events';
import { businessOfCode } from './businessOfCode';
import { EventPass } from './EventPass';
import { QRCodeMainPage } from './QRCodeMainPage';
import { ScanQRCode } from './ScanQRCode';

const LOOM_WORKSHOP = '3';
const IMRAN = '4';

// The detector loads its program, which the tests' back end doesn't have. So this comes before `startBackend`.
const detector = await codeDetector();
const backend = startBackend();
const asked = (operation: string) => backend().received.filter((one) => one.operation === operation);
/**
 * Has the same shape as the text in a ticket's code, so tests can make passes for any event and
 * member.
 */
const codeOf = (event_id: unknown, user_id: unknown) => JSON.stringify({ event_id, user_id });

/** Plays the camera. */
function scan(...texts: string[]): void {
  // A broadcast channel keeps nothing for later listeners. That is why the tests wait for the
  // scanner's Back button before they call this.
  const channel = new BroadcastChannel('developer');
  for (const text of texts) channel.postMessage({ kind: 'scannedCode', text });
  channel.close();
}

const files: File[] = [];

beforeEach(async () => {
  // Empties the array in place, because the mock below and the tests all hold this same one.
  files.length = 0;
  // Catches the picture at the point where it would get an address for the download, so that a
  // test can read the codes in it.
  vi.spyOn(URL, 'createObjectURL').mockImplementation((file) => {
    files.push(file as File);
    return '#';
  });
  MyApp.hideMessage();
  await signInAs(1);
  await Pref.setString(Pref.userId, '1');
  rootStack.reset(<p>The event</p>);
  await showStack();
});

test('a saved ticket has two codes that name the event and the member', async () => {
  const { data } = await ask(eventDetails, { event_id: LOOM_WORKSHOP });
  // Without a cover address `Cover` draws nothing, so the picture doesn't depend on loading an
  // image.
  rootStack.open('page', <EventPass event={{ ...data, cover_image_url: '' }} />);
  await button('Download').click();
  // The file is read only after this message, since the picture is made asynchronously and
  // `files[0]` may not exist before.
  await expect.poll(() => messages.value[0]?.text).toBe('Image saved to photos');
  const codes = await detector.detect(await createImageBitmap(files[0]!));
  // One code comes from the main part and one from the stub.
  expect(codes.map(({ rawValue }) => rawValue)).toEqual(Array(2).fill('{"event_id":"3","user_id":"1"}'));
  await expect.element(page.getByText(data.event_location)).toBeVisible();

  rootStack.back();
  rootStack.open('page', <EventPass event={{ ...data, event_nature: 'online' }} />);
  await expect.element(button('Download')).toBeVisible();
  await expect.element(page.getByText(data.event_location)).not.toBeInTheDocument();
});

/**
 * The cast event has only the id, which is compared with the pass, and the type, which decides
 * whether payment matters.
 */
const openScanner = (event_type = 'paid') =>
  rootStack.open('page', <ScanQRCode event={{ id: LOOM_WORKSHOP, event_type } as EventDetailsData} />);

test('ticket and door say who hasn’t paid for an event that costs something', async () => {
  const { data } = await ask(eventDetails, { event_id: LOOM_WORKSHOP });
  const repeated = { event_repeat: 'Weekly', start_date: '2026-12-07', event_end_date: '2027-02-01' };
  rootStack.open('page', <EventPass event={{ ...data, ...repeated, userPaymentStatus: false }} />);
  await expect.element(page.getByText('Not paid')).toBeVisible();
  await expect.element(page.getByText('07-Dec-2026 – 01-Feb-2027 (Weekly)')).toBeVisible();
  rootStack.back();
  // Waits until the ticket has gone, or its "Not paid" could be counted in the checks below.
  await expect.element(page.getByText('Not paid')).not.toBeInTheDocument();

  // With his payment removed, the same guest is unpaid in both rounds. Only the event's type
  // differs: no notice for a free event, one for a paid event.
  backend().store.of(eventsSeed).find(LOOM_WORKSHOP)!.payments.delete(Number(IMRAN));
  for (const [type, times] of [
    ['free', 0],
    ['paid', 1],
  ] as const) {
    openScanner(type);
    await expect.element(button('Back')).toBeVisible();
    scan(codeOf(LOOM_WORKSHOP, IMRAN));
    // The count below is taken once, without retrying. Before the sheet is up, the expected 0
    // would be met by an empty screen.
    await expect.element(button('Approve')).toBeVisible();
    expect(page.getByText('Not paid').elements()).toHaveLength(times);
    rootStack.back();
  }
});

test('whoever decides second sees what the first has decided', async () => {
  openScanner();
  await expect.element(button('Back')).toBeVisible();
  scan(codeOf(LOOM_WORKSHOP, IMRAN));
  await button('Reject').click();
  const { guests } = backend().store.of(eventsSeed).find(LOOM_WORKSHOP)!;
  // Plays another host who approves the guest between this host's choice of Reject and the tap on
  // Proceed.
  guests.find(({ member }) => member === Number(IMRAN))!.attendance = 1;
  await button('Proceed').click();
  await expect.element(page.getByRole('alertdialog')).toHaveTextContent('This pass has been decided already.');
  await button('OK').click();
  await expect.element(button('Already Approved')).toBeVisible();
  expect(button('Reject').query()).toBeNull();
});

test('a guest who has left the event since the scan can’t be let in any more', async () => {
  openScanner();
  await expect.element(button('Back')).toBeVisible();
  scan(codeOf(LOOM_WORKSHOP, IMRAN));
  await button('Approve').click();
  // The guest list is emptied after the sheet has loaded, so only the back end can notice it when
  // the decision is sent.
  backend().store.of(eventsSeed).find(LOOM_WORKSHOP)!.guests = [];
  await button('Proceed').click();
  await expect.element(page.getByRole('alertdialog')).toHaveTextContent('This member hasn’t joined the event.');
  await button('OK').click();
  await expect.poll(() => rootStack.present).toHaveLength(1);
});

test('the host decides once on a guest, by the first pass that is shown', async () => {
  const open = () => openScanner();
  const answer = async (text: string) => {
    await expect.element(page.getByRole('alertdialog')).toHaveTextContent(text);
    await button('OK').click();
  };
  open();
  await expect.element(button('Back')).toBeVisible();
  // The first three texts aren't passes: plain text, a pass without a member, and a business
  // address. `readPass` gives null for them and scanning goes on to the fourth, which is a pass
  // for event 2 and not 3.
  scan('event', '{"event_id":"3"}', 'https://example.com/business/tea?business_id=4', codeOf('2', IMRAN));
  await answer('Scanned pass not belongs to this event');
  // A pass for another event is turned down by comparing ids in `checkPass`, before any request.
  expect(asked('scanEventPass')).toEqual([]);

  open();
  await expect.element(button('Back')).toBeVisible();
  // Both passes arrive in a row. The first makes `take` return true, after which the scanner
  // ignores the second, so just one request is expected.
  scan(codeOf(LOOM_WORKSHOP, IMRAN), codeOf(LOOM_WORKSHOP, '5'));
  await button('Approve').click();
  expect(asked('scanEventPass')).toHaveLength(1);
  // A refusal by the back end shows its message and leaves the sheet open, so the host can choose
  // again below.
  backend().trouble('approveRejectAttendees', { body: { status: 0, message: 'Not now.' } });
  await button('Proceed').click();
  await answer('Not now.');
  // The app must not send the decision again: that would be refused.
  loseReply('/approveRejectAttendees');
  await button('Approve').click();
  await button('Proceed').click();
  await answer('Done');
  await expect.element(page.getByText('Imran Shaikh')).not.toBeInTheDocument();

  open();
  await expect.element(button('Back')).toBeVisible();
  // The same code is read again at once although the `Scanner` ignores a repeated one for 3000 ms:
  // each opening mounts a new scanner, which remembers no earlier code.
  scan(codeOf(LOOM_WORKSHOP, IMRAN));
  await button('Already Approved').click();
  await expect.poll(() => rootStack.present).toHaveLength(1);

  const { guests } = backend().store.of(eventsSeed).find(LOOM_WORKSHOP)!;
  // A function, so that `poll` below reads the list afresh each time. In it, attendance 1 is an
  // approved guest and 2 a rejected one.
  const states = () => guests.map(({ member, attendance }) => [member, attendance]);
  expect(states()).toContainEqual([4, 1]);
  // Adds an undecided guest straight to the back end's own list, as the first guest can't be
  // decided on again.
  guests.push({ member: 105, joined: '2026-01-01', attendance: 0 });
  open();
  await expect.element(button('Back')).toBeVisible();
  scan(codeOf(LOOM_WORKSHOP, '105'));
  await button('Reject').click();
  await button('Proceed').click();
  await expect.poll(states).toContainEqual([105, 2]);
});

test('a business has no card before the picture of its code has come', async () => {
  await Pref.setString(Pref.userData, JSON.stringify({ id: 1, business_id: 1, business_name: 'Patel Handlooms' }));
  await Pref.setString(Pref.businessId, '1');
  const reply = (url: string) => backend().trouble('generateQrCode', { body: { status: 1, data: { url } } });
  // The request itself succeeds, but the picture it names can't be loaded. `comes` then throws, so
  // the page offers Retry instead of a card without a code.
  reply('/files/nothing.svg');
  rootStack.open('page', <QRCodeMainPage />);
  await expect.element(button('Retry')).toBeVisible();
  expect(page.getByText('Patel Handlooms').query()).toBeNull();
  // This picture is contained in its own address, so it loads without the back end.
  reply('data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"/>');
  await button('Retry').click();
  await expect.element(page.getByText('Patel Handlooms')).toBeVisible();
});

// Only the query counts, not the host or a scheme. In the second case it ends before `#`, and
// `lang` is passed over, which leaves id 4. The third has `business_id` in its path but no query,
// and the last is a pass, so both give null.
test.each([
  ['shop/business/tea-house?business_id=42', { id: '42', name: 'tea-house' }],
  ['https://example.com/business/tea?lang=hi&business_id=4#top', { id: '4', name: 'tea' }],
  ['https://example.com/business/business_id', null],
  [codeOf('3', '4'), null],
])('the business in %s', (text, business) => expect(businessOfCode(text)).toEqual(business));
