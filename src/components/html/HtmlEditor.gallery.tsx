import { HtmlEditor } from './HtmlEditor';

const template = `<table border="1" width="100%"><tr><td align="center"><h2>Letter</h2></td></tr></table>
  <p>Dear <b>[USERNAME]</b>,</p><p style="text-align: right">[DATE]</p><script>document.body.remove()</script>`;

export const gallery = {
  'HtmlEditor, empty': () => <HtmlEditor name="Description" hint="Your text here..." maxLength={2000} height={300} />,
  'HtmlEditor, a letter': () => (
    <HtmlEditor name="Letter" hint="Your text here..." start={template} height={550} isLetter />
  ),
};
