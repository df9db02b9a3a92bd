import { cleanHtml } from './HtmlText';

const LINES = 'p, div, h1, h2, h3, h4, h5, h6, ul, ol, table, blockquote, pre, hr, figure, details';

/** Words and pictures between paragraphs get one of their own: the editor would drop what comes after them. */
function inLines(html: string): string {
  const { body } = new DOMParser().parseFromString(html, 'text/html');
  if (!body.querySelector(`${LINES}, img`)) return html;
  let line: Element | null = null;
  for (const node of [...body.childNodes]) {
    if (node instanceof Element && node.matches(LINES)) line = null;
    else if (line) line.append(node);
    else if (node.textContent?.trim() || node instanceof Element) {
      line = document.createElement('p');
      node.replaceWith(line);
      line.append(node);
    }
  }
  return body.innerHTML;
}

/** The limit is for typing; what is pasted comes in whole, to be shortened there. Files go their own way. */
export const onPaste: SunEditor.Event.Handlers['onPaste'] = async ({ $, event, data }) => {
  if ((event as ClipboardEvent).clipboardData?.files.length) return true;
  $.html.insert(inLines(cleanHtml(data)), { skipCharCount: true, skipCleaning: true });
  return false;
};
