import { expect, test } from 'vitest';
import { fileKind } from './fileKind';

test.each([
  ['https://club.example/pdfs/map.png', 'picture'],
  ['https://club.example/a.GIF?size=large.pdf', 'picture'],
  ['https://club.example/Rules.PDF#page=2', 'pdf'],
  ['https://club.example/pdf/download', null],
  ['https://club.example/letter.docx', null],
  [new File([], 'What? Me.jpeg'), 'picture'],
])('%s', (file, kind) => expect(fileKind(file)).toBe(kind));
