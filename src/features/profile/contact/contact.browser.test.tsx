/*
 * Follows one message through a failed and a successful attempt, then opens the form again. The
 * draft must survive the failure and be gone after the success.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { rootStack } from '@/navigation/PageStack';
import { signInAs, startBackend } from '@/testing/backend';
import { button, said } from '@/testing/openPage';
import { showStack } from '@/testing/showStack';
import { ContactUsScreen } from '..';

const backend = startBackend();

test('a message to the club stays until it has been sent, and isn’t there to be sent again', async () => {
  await signInAs(1);
  // Gives the stack a first page, to which the form returns after sending.
  rootStack.reset(<p>Home</p>);
  await showStack();
  rootStack.open('page', <ContactUsScreen />);
  const message = page.getByLabelText('Description');
  await page.getByLabelText('E-mail address').fill('asha@my-shop.in');
  await message.fill('When do you open?');
  // Affects one request only: the second tap below gets through without any reset.
  backend().trouble('contactUs', { status: 500 });
  // In capitals because the screen turns its submit text into upper case.
  await button('SUBMIT').click();
  await said('Something went wrong, but this may have arrived. Sending it again may send it twice.');
  await expect.element(message).toHaveValue('When do you open?');
  await button('SUBMIT').click();
  await expect.element(message).not.toBeInTheDocument();
  await said('Thank you for contacting us! We will be in touch soon.');
  rootStack.open('page', <ContactUsScreen />);
  await expect.element(message).toHaveValue('');
});
