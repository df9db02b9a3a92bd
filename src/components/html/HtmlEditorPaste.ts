import { cleanHtml } from './HtmlText';

const LINES = 'p, div, h1, h2, h3, h4, h5, h6, ul, ol, table, blockquote, pre, hr, figure, details';

const bodyOf = (html: string) => new DOMParser().parseFromString(html, 'text/html').body;

/**
 * Words and pictures between paragraphs get one of their own: the editor would mix up what is typed there, and drop
 * what is pasted after them.
 */
export function inLines(html: string): string {
  const body = bodyOf(html);
  let line: Element | null = null;
  for (const node of [...body.childNodes]) {
    if (node instanceof Element && (node.matches(LINES) || node.querySelector(LINES))) line = null;
    else if (line) line.append(node);
    else if (node.textContent?.trim() || node instanceof Element) {
      line = document.createElement('p');
      node.replaceWith(line);
      line.append(node);
    }
  }
  // Nobody could write below a table otherwise.
  if (body.lastElementChild?.matches('table')) body.insertAdjacentHTML('beforeend', '<p><br></p>');
  return body.innerHTML;
}

/** The limit is for typing; what is pasted comes in whole, to be shortened there. Files go their own way. */
export const onPaste: SunEditor.Event.Handlers['onPaste'] = async ({ $, event, data }) => {
  if ((event as ClipboardEvent).clipboardData?.files.length) return true;
  const pasted = cleanHtml(data);
  // A few words go into the line that the caret stands in.
  const hasLines = bodyOf(pasted).querySelector(`${LINES}, img`);
  $.html.insert(hasLines ? inLines(pasted) : pasted, { skipCharCount: true, skipCleaning: true });
  return false;
};
