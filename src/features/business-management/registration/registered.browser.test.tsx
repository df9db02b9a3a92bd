import { expect, test, vi } from 'vitest';
import { thisBusinessId } from '@/core/ownBusiness';
import { Pref } from '@/core/Pref';
import { ShareData } from '@/core/ShareData';
import { settings } from '@/core/settings';
import { rootStack } from '@/navigation/PageStack';
import { signInAs, startBackend } from '@/testing/backend';
import { hasDialog, openDialog } from '@/testing/openDialog';
import { InfoFreeBusinessListingDialog } from './InfoFreeBusinessListingDialog';

startBackend();

test('a registered business is shared by a link that names the member, and takes the place of its form', async () => {
  await signInAs(1);
  const share = vi.spyOn(ShareData, 'shareExtendedProfile').mockResolvedValue();
  settings.shortLinkService = '';
  await Pref.setString(Pref.userData, JSON.stringify({ id: 1, name: 'asha patel' }));
  await Pref.setString(Pref.userId, '1');
  thisBusinessId.set('31');
  const texts = { message: 'Done. Write to', email: 'a@example.com', buttonText: 'Later' };
  const { button } = await openDialog(<InfoFreeBusinessListingDialog {...texts} stack={rootStack} />);

  await button('Share').click();
  await vi.waitFor(() => expect(share).toHaveBeenCalledOnce());
  const [invitation, link] = share.mock.calls[0]!;
  expect(invitation).toMatch(/^Asha patel has .+\n\n$/);
  expect(link).toMatch(/^http.+\/home\/add-business&userId=1$/);
  expect(hasDialog()).toBe(true);

  await button('Later').click();
  await vi.waitFor(() => expect(hasDialog()).toBe(false));
  expect(rootStack.present).toHaveLength(1);
  expect(rootStack.top?.element).toMatchObject({ props: { businessId: '31', isOtherUser: false } });
});
