const TAG = /<[a-z][^>]*>/i;
const LINE_ENDS = /<br\b[^>]*>|<\/(?:p|div|li|h\d)>/gi;

/** Returns a text without the HTML that it may have. Paragraphs become lines. */
export function plainText(text: string): string {
  if (!TAG.test(text)) return text;
  const lines = text.replace(/\s+/g, ' ').replace(LINE_ENDS, '$&\n');
  const { body } = new DOMParser().parseFromString(lines, 'text/html');
  return body.textContent.replace(/ *\n */g, '\n').trim();
}
