import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { cleanHtml } from './HtmlText';

const LINES = 'p, div, h1, h2, h3, h4, h5, h6, ul, ol, table, blockquote, pre, hr, figure, details';

const bodyOf = (html: string) => new DOMParser().parseFromString(html, 'text/html').body;

/**
 * Puts words and pictures that stand between paragraphs into one of their own. Otherwise the editor would mix up what
 * is typed there, and drop what is pasted after them.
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
  // Without a paragraph after it, nobody could write below a table.
  if (body.lastElementChild?.matches('table')) body.insertAdjacentHTML('beforeend', '<p><br></p>');
  return body.innerHTML;
}

/** Inserts pasted HTML as a whole, even beyond the limit: members can shorten it in the editor. */
function insert($: SunEditor.Deps, html: string): void {
  const pasted = cleanHtml(html);
  // A few words without lines of their own go into the line with the caret.
  const hasLines = bodyOf(pasted).querySelector(`${LINES}, img`);
  $.html.insert(hasLines ? inLines(pasted) : pasted, { skipCharCount: true, skipCleaning: true });
}

export const onPaste: SunEditor.Event.Handlers['onPaste'] = async ({ $, event, data }) => {
  // `PictureButton` inserts pasted files.
  if ((event as ClipboardEvent).clipboardData?.files.length) return true;
  insert($, data);
  return false;
};

/**
 * Tells the member that the text is full: the editor just ignores what is typed beyond the limit. It would also ignore
 * what is pasted from the clipboard of a phone's keyboard, which counts as typed, so that is inserted here.
 */
export function atLimit($: SunEditor.Deps, event: InputEvent): void {
  const { isComposing, data } = event;
  // While a word is being composed, each event has the whole word. Only its last letter is new.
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
