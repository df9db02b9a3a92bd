import 'suneditor/css/editor';
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import SunEditor from 'suneditor';
import styles from './HtmlEditor.module.css';
import { editorOptions } from './HtmlEditorOptions';
import { cleanHtml } from './HtmlText';

export interface HtmlEditorHandle {
  /** The text as HTML; empty while nothing stands there. */
  html: () => string;
}

interface HtmlEditorProps {
  ref?: Ref<HtmlEditorHandle>;
  /** Names the field for those who don't see it. */
  name: string;
  /** Stands there at the start; it may come from outside. */
  start?: string;
  hint: string;
  /** Of the letters that one reads. */
  maxLength: number;
  /** In pixels, without the buttons. */
  height: number;
  /** Told at every change, however small. */
  onChange?: () => void;
}

/** A text with headings, lists, colours, links and pictures. Neither what it starts with nor what is pasted can run. */
export function HtmlEditor({ ref, onChange, ...props }: HtmlEditorProps) {
  const box = useRef<HTMLDivElement>(null);
  const editor = useRef<ReturnType<typeof SunEditor.create>>(null);
  const latest = useRef({ onChange, props });
  latest.current.onChange = onChange;

  useEffect(() => {
    const { start = '', name, hint, maxLength, height } = latest.current.props;
    const target = box.current!.appendChild(document.createElement('textarea'));
    const made = SunEditor.create(target, {
      ...editorOptions(),
      value: cleanHtml(start),
      placeholder: hint,
      height: `${height}px`,
      charCounter_max: maxLength,
      editableFrameAttributes: { spellcheck: 'false', 'aria-label': name },
      events: { onInput: () => latest.current.onChange?.(), onChange: () => latest.current.onChange?.() },
    });
    editor.current = made;
    return () => made.destroy();
  }, []);

  useImperativeHandle(ref, () => ({ html: () => editor.current!.$.html.get() }), []);
  return <div ref={box} className={styles.editor} />;
}
