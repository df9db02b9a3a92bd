import { describe, expect, test } from 'vitest';
import { expectSoon, signIn, startApp } from './app';
import { beAndroid } from './phone';

const app = startApp();

describe('on an Android phone whose build has no Firebase', () => {
  test('a member posts what was shared, with a photo and a document in Hindi, and is asked before Back leaves a payment', async () => {
    const stored = new Map<string, string>();
    const paying: object[] = [];
    const drawing = Buffer.from('<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"/>').toString('base64');
    const answers = {
      'FirebaseMessaging.getToken': () => {
        throw new Error('Default FirebaseApp is not initialized in this process');
      },
      'Preferences.keys': () => ({ keys: [...stored.keys()] }),
      'Preferences.get': ({ key }: { key: string }) => ({ value: stored.get(key) ?? null }),
      'Preferences.set': ({ key, value }: { key: string; value: string }) => void stored.set(key, value),
      'Camera.chooseFromGallery': () => ({ results: [{ uri: 'file:///lake.svg', metadata: { format: 'svg+xml' } }] }),
      'Filesystem.readFile': () => ({ data: drawing }),
      'InAppBrowser.openWebView': (options: object) => void paying.push(options),
    };
    const share = { texts: ['The lake is clean'], files: [] };
    const page = await app.open((empty) =>
      beAndroid(empty, answers, { 'CapacitorShareTarget.shareReceived': [share, share] }),
    );
    const press = (name: string) => page.getByRole('button', { name }).first().click();
    await signIn(page);
    await expectSoon(() => page.getByPlaceholder('Say something').inputValue()).toContain('The lake is clean');

    await press('Photos');
    await press('From Gallery');
    await press('Skip');
    const chooser = page.waitForEvent('filechooser');
    await press('Upload document');
    await (await chooser).setFiles({ name: 'पढ़ाई.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') });
    await page.getByRole('button', { name: 'Post', exact: true }).click();
    // If the share had counted twice, another page would cover this one.
    await page.getByRole('navigation').getByRole('button', { name: 'Home' }).click();
    await page.getByText('पढ़ाई.pdf').waitFor();

    for (const name of ['Menu', 'Premium membership', 'Show premium plans', 'Choose this plan', 'Pay using other']) {
      await press(name);
    }
    await expectSoon(() => paying).toEqual([expect.objectContaining({ closeModal: true, toolbarType: 'compact' })]);
  });
});
