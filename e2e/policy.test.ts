import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { signIn, startApp } from './app';

const app = startApp();

test('a script that finds its way into the page doesn’t run', async () => {
  const page = await app.open();
  const hasRun = await page.evaluate(async () => {
    document.body.insertAdjacentHTML('beforeend', '<img src="data:," onerror="this.title = 1">');
    const picture = document.body.lastElementChild as HTMLImageElement;
    await new Promise((resolve) => picture.addEventListener('error', resolve));
    return picture.title !== '';
  });
  expect(hasRun).toBe(false);
  expect(app.refused.splice(0)).toHaveLength(1);
});

/** Replaces the camera by one that looks at a code. */
async function showCode(page: Page, text: string): Promise<void> {
  await page.addInitScript(
    (address) => {
      Reflect.deleteProperty(window, 'BarcodeDetector');
      navigator.mediaDevices.getUserMedia = async () => {
        const canvas = Object.assign(document.createElement('canvas'), { width: 400, height: 400 });
        const code = Object.assign(new Image(), { src: address });
        setInterval(() => canvas.getContext('2d')!.drawImage(code, 0, 0, 400, 400), 100);
        return canvas.captureStream();
      };
    },
    `/files/code/${encodeURIComponent(text)}.svg`,
  );
}

test('what loads programs, typefaces or pictures in ways of its own may do so', async () => {
  const page = await app.open();
  await signIn(page);
  const open = (path: string) => page.goto(`${app.address}?link=${encodeURIComponent(app.address + path)}`);
  const press = (name: string) => page.getByRole('button', { name }).last().click();

  await showCode(page, '{"event_id":"3","user_id":"4"}');
  await open('event?eventId=3');
  await press('Scan Pass');
  await page.getByRole('button', { name: 'Approve', exact: true }).waitFor();

  await open(`?document_file_url=${app.address}files/document/3/rules.pdf&document_file_type=pdf`);
  await page.getByRole('button', { name: 'Page 1 of 3' }).waitFor();

  await open('template/details?templateId=1&templateFileName=Diwali.svg');
  await press('Next');
  await page.getByRole('button', { name: 'Share as post' }).waitFor();

  await open('group?groupId=5&userId=1');
  await press('My ID Card');
  const saved = page.waitForEvent('download');
  await press('Save');
  await saved;
});
