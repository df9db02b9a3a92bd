const TAG = /<[a-z][^>]*>/i;
const LINE_ENDS = /<br\b[^>]*>|<\/(?:p|div|li|h\d)>/gi;

/** Returns a description without the formatting that it may have from elsewhere. */
export function plainText(description: string): string {
  if (!TAG.test(description)) return description;
  const lines = description.replace(/\s+/g, ' ').replace(LINE_ENDS, '$&\n');
  const { body } = new DOMParser().parseFromString(lines, 'text/html');
  return body.textContent.replace(/ *\n */g, '\n').trim();
}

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
