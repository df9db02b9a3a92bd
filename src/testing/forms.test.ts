import { readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';
import { expect, test } from 'vitest';

const FORM = /<Form(Screen)?\b|use(UnsavedChanges|UnloadQuestion)\(/;
const TEXT_FIELD =
  /<(\w*Text\w*Field\w*|(Labelled|Multiline)Field|PhoneNumberInputField|CustomInput|HtmlEditor|textarea|input)\b/;
/** Finds components that hold the typed text themselves. Others only hand it on. */
const KEEPS_TEXT = /\buse(State|Observable|Outbox)\b/;

test('every form has its entry in the `*.forms.tsx` of its feature', () => {
  const forms: string[] = [];
  const entries: string[] = [];
  for (const file of readdirSync('src', { recursive: true, encoding: 'utf8' })) {
    const path = file.replaceAll('\\', '/');
    if (!/\.tsx?$/.test(path) || /^(testing|gallery|components.fields)\b|\.(test|gallery)\./.test(path)) continue;
    const source = readFileSync(`src/${path}`, 'utf8');
    if (path.endsWith('.forms.tsx')) {
      const names = source.matchAll(/^ {2}'(.+\.tsx?)':/gm);
      entries.push(...[...names].map(([, name]) => posix.join(path, '..', name!)));
    } else if (FORM.test(source) || (TEXT_FIELD.test(source) && KEEPS_TEXT.test(source))) forms.push(path);
  }
  expect(entries.sort(), 'each tells how to try a form, or why it has nothing to lose').toEqual(forms.sort());
});
