import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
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
 * Beyond the limit the editor refuses without a word whatever is typed, and with it what the clipboard of a phone's
 * keyboard pastes: that comes as if it had been typed at once.
 */
export function atLimit($: SunEditor.Deps, event: InputEvent): void {
  const { isComposing, data } = event;
  // A word that is being composed comes whole with each of its letters.
  const added = isComposing ? data?.slice(-1) : data;
  if (!added || $.char.test(added, false)) return;
  if (added.length === 1) {
    MyApp.showSnackBar(label('app_str_text_is_full', 'There is no room for more. Please shorten the text first.'));
    return;
  }
  event.preventDefault();
  event.stopPropagation();
  const line = document.createElement('p');
  const lines = added.split('\n').map((text) => {
    line.textContent = text;
    return line.innerHTML;
  });
  insert($, lines.length > 1 ? `<p>${lines.join('</p><p>')}</p>` : lines[0]!);
}
