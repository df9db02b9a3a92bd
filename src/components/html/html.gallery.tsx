/*
 * Shows `HtmlText` with two sample texts, one ordinary and one full of markup that the cleaning
 * has to deal with.
 */
import { HtmlText } from './HtmlText';

const article = `
  <h2>Spring fair</h2>
  <p style="text-align: center; color: #7a4a21">The fair is <b>back</b> at the <a href="https://example.com">river ground</a>.</p>
  <ul><li>Stalls from nine</li><li>Music from five</li></ul>
  <blockquote>Bring a bag for the sweets.</blockquote>
  <table><tr><th>Day</th><th>Opens</th></tr><tr><td>Sunday</td><td>9:00</td></tr></table>`;

/**
 * The script and the `onerror` handler are taken out, and so are the form's tags. The `style` of
 * the red field passes `cleanHtml`, so this sample also shows whether the layout holds it in.
 */
const hostile = `<p>This text only says this.</p><script>document.body.remove()</script><img src="x" onerror="document.body.remove()" alt="">
  <div style="position: fixed; inset: 0; background: red">A red field that stays inside its text</div>
  <form action="https://example.com"><input name="password"><button>Sign in</button></form>`;

export const gallery = {
  'HtmlText, an article': () => <HtmlText html={article} />,
  'HtmlText, hostile': () => <HtmlText html={hostile} />,
};
