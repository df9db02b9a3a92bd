/*
 * Samples of `FileView` by name, one for each outcome: pages, a picture, a kind it can't show and
 * an address without a file.
 */
import { FileView } from './FileView';

const at = (path: string) => `${location.origin}/files/${path}`;

export const gallery = {
  'FileView, a PDF': () => <FileView file={at('document/3/rules.pdf')} />,
  'FileView, a picture': () => <FileView file={at('view/Lake.svg')} />,
  'FileView, another file': () => <FileView file={at('video/sample.webm')} />,
  'FileView, nothing there': () => <FileView file={at('nothing.svg')} />,
};
