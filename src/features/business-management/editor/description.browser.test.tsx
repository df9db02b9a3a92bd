import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { HtmlText } from '@/components/html/HtmlText';
import { plainText } from '@/core/plainText';
import { descriptionToSend } from './description';

test.each([
  ['Sarees & shawls\nOpen daily', true],
  ['We take <cash> & cards.\n\nOpen daily', false],
  ['Write &amp; for "and"\n1 < 2', false],
  ['From 5 <b', false],
])('customers and the editor get %j as it was typed', async (text, isSentAsTyped) => {
  const sent = descriptionToSend(text);
  expect(sent === text).toBe(isSentAsTyped);
  expect(plainText(sent)).toBe(text);
  const { container } = await render(<HtmlText html={sent} />);
  // biome-ignore lint/performance/useDomNodeTextContent: only this has the lines as they are seen
  expect(container.innerText.trim()).toBe(text);
});
