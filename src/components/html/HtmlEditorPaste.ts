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

/** The limit is for typing; what is pasted comes in whole, to be shortened there. */
function insert($: SunEditor.Deps, html: string): void {
  const pasted = cleanHtml(html);
  // A few words go into the line that the caret stands in.
  const hasLines = bodyOf(pasted).querySelector(`${LINES}, img`);
  $.html.insert(hasLines ? inLines(pasted) : pasted, { skipCharCount: true, skipCleaning: true });
}

export const onPaste: SunEditor.Event.Handlers['onPaste'] = async ({ $, event, data }) => {
  // Files go their own way.
  if ((event as ClipboardEvent).clipboardData?.files.length) return true;
  insert($, data);
  return false;
};

/**
 * The clipboard of a phone's keyboard pastes without a paste event, as if all had been typed at once. Beyond the limit
 * the editor would refuse that without a word.
 */
export function takeFromKeyboard($: SunEditor.Deps, event: InputEvent): void {
  const { inputType, data } = event;
  if (inputType !== 'insertText' || !data || data.length < 2 || $.char.test(data, false)) return;
  event.preventDefault();
  event.stopPropagation();
  const line = document.createElement('p');
  const lines = data.split('\n').map((text) => {
    line.textContent = text;
    return line.innerHTML;
  });
  insert($, lines.length > 1 ? `<p>${lines.join('</p><p>')}</p>` : lines[0]!);
}
