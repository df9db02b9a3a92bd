/**
 * Returns a typed description as it is sent. Descriptions are shown as HTML, so one that would lose something, as
 * "<cash>", is sent as HTML that shows the same.
 */
export function descriptionToSend(text: string): string {
  const { body } = new DOMParser().parseFromString(text, 'text/html');
  if (body.textContent.trim() === text.trim()) return text;
  body.textContent = text;
  return `<p>${body.innerHTML.replaceAll('\n', '<br>\n')}</p>`;
}
