import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { doubtRefresh } from '@/api/sendChange';
import { MyApp, messages } from '@/core/MyApp';
import { forgetMember } from '@/core/memberValue';
import { rootStack } from '@/navigation/PageStack';
import { signInAs, startBackend } from '@/testing/backend';
import { button } from '@/testing/openPage';
import { loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { adsSeed } from '../../../../backend/data/ads';
import { MarketPlaceAddDetailsPage, MarketPlacePage } from '..';

const ASHA = 1;
const ROHAN = 2;

const backend = startBackend();
const tab = (name: string) => page.getByRole('tab', { name });
const told = () => expect.poll(() => messages.value.map(({ text }) => text).join());

async function start(member: number): Promise<void> {
  forgetMember();
  await signInAs(member);
  rootStack.reset(<MarketPlacePage />);
}
beforeEach(async () => {
  MyApp.hideMessage();
  rootStack.reset(null);
  await showStack();
});

test('an enquiry keeps its text until it is accepted, and then leads to the talk with the owner', async () => {
  await start(ROHAN);
  await tab('Interests').click();
  await expect.element(page.getByText('No data found')).toBeVisible();
  await tab('All').click();
  await button(/^Teak dining table/).click();
  await expect.element(page.getByRole('heading', { name: 'Description' })).toBeVisible();
  await button('SHOW INTEREST').click();
  const message = page.getByRole('textbox');
  await message.fill('  ');
  await button('SUBMIT').click();
  await told().toBe('Please enter message');

  await message.fill(' Still there? ');
  backend().trouble('sendAdvertisementEnquiry', { body: { status: 0, message: 'Not today.' } });
  await button('SUBMIT').click();
  await told().toBe('Not today.');
  await expect.element(message).toHaveValue(' Still there? ');
  const bringBack = loseReply('/sendAdvertisementEnquiry', { goesDown: true });
  await button('SUBMIT').click();
  await told().toContain('No connection');
  bringBack();
  await button('SUBMIT').click();
  await told().toBe('Ad enquiry has been sent successfully');
  await expect.element(button('SHOW DISCUSSION')).toBeVisible();
  const { enquiries } = backend().store.of(adsSeed).find(1)!;
  expect(enquiries.filter(({ member }) => member === ROHAN)).toMatchObject([{ message: ' Still there? ' }]);
  await button('SHOW DISCUSSION').click();
  await expect.element(page.getByRole('log')).toHaveTextContent('Still there?');
  rootStack.back();

  rootStack.back();
  await tab('Interests').click();
  await expect.element(button(/^Teak dining table/)).toBeVisible();

  // Now the connection holds, and nothing else has the list load anew.
  await tab('All').click();
  await button(/^Garden swing/).click();
  await button('SHOW INTEREST').click();
  await message.fill('Two seats?');
  await button('SUBMIT').click();
  await expect.element(button('SHOW DISCUSSION')).toBeVisible();
  rootStack.back();
  await tab('Interests').click();
  await expect.element(button(/^Garden swing/)).toBeVisible();
});

test('an own ad is closed once the back end agrees, and its card says so', async () => {
  await start(ASHA);
  await tab('My ads').click();
  await button(/^Cotton yarn.*Pending$/).click();
  await expect.element(button('SHOW INTEREST')).not.toBeInTheDocument();
  const closeIt = async () => {
    await button('Close ad').click();
    await button('OK').click();
  };
  backend().trouble('removeAdvertisement', { body: { status: 0, message: 'Try again later.' } });
  await closeIt();
  await told().toBe('Try again later.');
  loseReply('/removeAdvertisement');
  await closeIt();
  await told().toBe('Done');
  await expect.element(button(/^Cotton yarn.*Closed$/)).toBeVisible();
  await expect.element(tab('My ads')).toHaveAttribute('aria-selected', 'true');

  await button(/^Cotton yarn/).click();
  await expect.element(page.getByRole('heading', { name: 'Cotton yarn' }).first()).toBeVisible();
  await expect.element(button('Close ad')).not.toBeInTheDocument();
});

test('a closed ad says so in place of taking enquiries, and still leads to the talk about it', async () => {
  await start(ROHAN);
  const open = () => rootStack.open('page', <MarketPlaceAddDetailsPage advertisementId="7" />);
  open();
  await expect.element(page.getByText('Closed')).toBeVisible();
  expect(button('SHOW INTEREST').query()).toBeNull();
  rootStack.back();
  backend().store.of(adsSeed).find(7)!.enquiries.push({ member: ROHAN, message: 'Hello', created: '' });
  open();
  await expect.element(button('SHOW DISCUSSION')).toBeVisible();
});

test('an ad that its owner closes while somebody writes to them says so once they have tried', async () => {
  await start(ROHAN);
  rootStack.open('page', <MarketPlaceAddDetailsPage advertisementId="1" />);
  await button('SHOW INTEREST').click();
  await page.getByRole('textbox').fill('Still there?');
  backend().store.of(adsSeed).find(1)!.isClosed = true;
  await button('SUBMIT').click();
  await told().toBe('The owner takes no more enquiries.');
  await button('Close').click();
  await button('Leave').click();
  await expect.element(page.getByText('Closed')).toBeVisible();
  await expect.element(button('SHOW INTEREST')).not.toBeInTheDocument();
});

test('an ad that couldn’t be had for a while counts as up to date once a tap has loaded it', async () => {
  await start(ROHAN);
  rootStack.open('page', <MarketPlaceAddDetailsPage advertisementId="1" />);
  await expect.element(button('SHOW INTEREST')).toBeVisible();
  const doubt = page.getByText('This may be out of date.');
  backend().trouble('getAdsDetailById', { status: 500 });
  doubtRefresh.raise();
  await expect.element(doubt).toBeVisible();
  await button('SHOW INTEREST').click();
  await expect.element(button('SUBMIT')).toBeVisible();
  expect(doubt.query()).toBeNull();
});

test('an ad without an owner, a thread or a picture can be read', async () => {
  await start(ASHA);
  backend().store.of(adsSeed).find(8)!.enquiries.push({ member: ASHA, message: 'Hello', created: '' });
  rootStack.open('page', <MarketPlaceAddDetailsPage advertisementId="8" />);
  await expect.element(page.getByText('Already shown interest.')).toBeVisible();
  await expect.element(page.getByText('Not available')).toBeVisible();
  await expect.element(button('SHOW DISCUSSION')).not.toBeInTheDocument();
  await expect.element(page.getByRole('heading', { name: 'Owner' })).not.toBeInTheDocument();
});
