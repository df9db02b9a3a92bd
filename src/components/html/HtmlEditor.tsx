import 'suneditor/css/editor';
import { type Ref, type RefObject, useEffect, useImperativeHandle, useRef, useState } from 'react';
import SunEditor from 'suneditor';
import { label } from '@/core/LanguageLabels';
import { useOnTop } from '@/navigation/hooks';
import { SidewaysArrows } from '../SidewaysRow';
import styles from './HtmlEditor.module.css';
import { editorOptions } from './HtmlEditorOptions';
import { atLimit, inLines, onPaste } from './HtmlEditorPaste';
import { cleanHtml } from './HtmlText';
import textStyles from './HtmlText.module.css';

type Editor = ReturnType<typeof SunEditor.create>;

export interface HtmlEditorHandle {
  /** The text as HTML. Empty if nothing is written. */
  html: () => string;
  undo: () => void;
  redo: () => void;
  /** Deletes the whole text. Undoing brings it back. */
  clear: () => void;
}

interface HtmlEditorProps {
  ref?: Ref<HtmlEditorHandle>;
  /** The field's name for screen readers. */
  name: string;
  /** The HTML to start with. It may come from outside. */
  start?: string;
  hint: string;
  /** The most letters, not counting the HTML around them. Without it, there is no limit. */
  maxLength?: number;
  /** In pixels, without the buttons. With `isLetter`, the editor grows with its text. */
  height: number;
  /** For an editor that fills a page and scrolls with it. Its buttons stay at the top, all in sight. */
  isLetter?: boolean;
  /** Called at every change, however small. */
  onChange?: () => void;
}

/**
 * An editor for texts with headings, lists, colours, links and pictures. No script runs, neither from `start` nor from
 * a pasted text.
 */
export function HtmlEditor({ ref, onChange, ...props }: HtmlEditorProps) {
  const box = useRef<HTMLDivElement>(null);
  const editor = useRef<Editor>(null);
  const [buttons, setButtons] = useState<RefObject<HTMLElement | null>>();
  const latest = useRef({ onChange, props });
  latest.current.onChange = onChange;

  useEffect(() => {
    const { start = '', name, hint, maxLength, height, isLetter } = latest.current.props;
    const target = box.current!.appendChild(document.createElement('textarea'));
    const made = SunEditor.create(target, {
      ...editorOptions(),
      value: inLines(cleanHtml(start)),
      placeholder: hint,
      [isLetter ? 'minHeight' : 'height']: `${height}px`,
      charCounter_max: maxLength,
      editableFrameAttributes: { spellcheck: 'false', role: 'textbox', 'aria-multiline': 'true', 'aria-label': name },
      events: { onPaste, onInput: () => latest.current.onChange?.(), onChange: () => latest.current.onChange?.() },
    });
    openToAll(box.current!);
    undoInPlace(made);
    setButtons({ current: box.current!.querySelector<HTMLElement>('.se-btn-tray') });
    // The text looks in the editor as it will on a page.
    const frame = made.$.frameContext.get('wysiwyg');
    frame.classList.add(textStyles.text!, ...(isLetter ? [textStyles.letter!] : []));
    // `true`, since these have to get the event before the editor does.
    frame.addEventListener('beforeinput', (event) => atLimit(made.$, event as InputEvent), true);
    frame.addEventListener('beforeinput', (event) => undoByItself(made, event as InputEvent), true);
    frame.addEventListener('beforeinput', (event) => emptyItem(made, event as InputEvent), true);
    editor.current = made;
    return () => takeDown(made);
  }, []);

  const onTop = useOnTop();
  useEffect(() => {
    // An open menu would lie over whatever opens above the page, as the question whether to leave it.
    if (!onTop) editor.current!.$.menu.dropdownOff();
  }, [onTop]);

  useImperativeHandle(
    ref,
    () => ({
      html: () => htmlOf(editor.current!),
      undo: () => editor.current!.$.history.undo(),
      redo: () => editor.current!.$.history.redo(),
      clear: () => clear(editor.current!),
    }),
    [],
  );
  return (
    <div ref={box} className={`${styles.editor} ${props.isLetter ? styles.letter : ''}`}>
      <div className={styles.arrows}>{buttons && <SidewaysArrows row={buttons} />}</div>
    </div>
  );
}

interface Place {
  path: number | number[];
  offset: number | number[];
}
interface Step {
  /** The text, as HTML. */
  content: string;
  /** Where the selection starts and ends. */
  s: Place;
  e: Place;
}

/** Returns the place before the first letter of a text. */
function firstPlaceIn(content: string): Place {
  const { body } = new DOMParser().parseFromString(content, 'text/html');
  const path: number[] = [];
  let node = document.createTreeWalker(body, NodeFilter.SHOW_TEXT).nextNode();
  for (; node?.parentNode && node !== body; node = node.parentNode) {
    path.unshift([...node.parentNode.childNodes].indexOf(node as ChildNode));
  }
  return { path, offset: 0 };
}

/**
 * Has the caret stay in its place when the first change is undone. The editor remembers no place from before that
 * change, and would go to the top of the text.
 */
function undoInPlace({ $: { history } }: Editor): void {
  const { undo } = history;
  history.undo = () => {
    // The editor records typed text only after a moment. This records it now.
    history.push(false);
    const [steps] = Object.values(history.getRootStack()) as unknown as [{ value: Step[] }];
    const [start, change] = steps.value;
    if (start && change) Object.assign(start, { s: change.s, e: change.e });
    for (const step of steps.value) {
      // Where the editor knows no place, it notes lists of offsets, and goes to the top. If that is a table, it would add
      // a line there.
      if (Array.isArray(step.s.offset)) step.s = step.e = firstPlaceIn(step.content);
    }
    undo();
  };
}

/**
 * Has the editor undo and redo where the browser would: from its menus, and by keys pressed beside the text. The
 * browser doesn't know what the editor itself has changed, and would cut the text.
 */
function undoByItself({ $: { history } }: Editor, event: InputEvent): void {
  if (!event.inputType.startsWith('history')) return;
  event.preventDefault();
  event.stopImmediatePropagation();
  if (event.inputType === 'historyUndo') history.undo();
  else history.redo();
}

/**
 * Has Enter end a list in an empty item. An item with an invisible letter isn't empty to the editor, so that is removed
 * first.
 */
function emptyItem({ $: { selection } }: Editor, event: InputEvent): void {
  if (event.inputType !== 'insertParagraph') return;
  const { startContainer } = selection.getRange();
  const item = (startContainer instanceof Element ? startContainer : startContainer.parentElement)?.closest('li');
  const isEmpty = item?.textContent.replaceAll('\u200b', '').trim() === '' && !item.querySelector('img, li');
  if (!item || !isEmpty) return;
  item.replaceChildren(document.createElement('br'));
  selection.setRange(item, 0, item, 0);
}

function clear({ $: { frameContext, history, selection } }: Editor): void {
  history.push(false);
  const text = frameContext.get('wysiwyg');
  text.innerHTML = '<p><br></p>';
  selection.setRange(text.firstChild!, 0, text.firstChild!, 0);
  history.push(false);
}

/** Destroys the editor. Its observers fire once more, so what they call is emptied. */
function takeDown(editor: Editor): void {
  const { toolbar, ui } = editor.$;
  editor.destroy();
  Object.assign(toolbar, { resetResponsiveToolbar: () => {} });
  Object.assign(ui, { _emitResizeEvent: () => {} });
}

/** Returns the text without the invisible letters that hold the caret's place. Empty if nothing is written. */
const htmlOf = (editor: Editor): string => (editor.isEmpty() ? '' : editor.$.html.get().replaceAll('\u200b', ''));

/** Lets the keyboard reach all buttons, and names them for screen readers. */
function openToAll(editor: Element): void {
  for (const control of editor.querySelectorAll<HTMLElement>('button')) control.tabIndex = 0;
  for (const arrow of editor.querySelectorAll('.se-sub-arrow-btn')) {
    arrow.setAttribute('aria-label', `${arrow.textContent.trim()}: ${label('app_str_editor_more', 'Choices')}`);
  }
  for (const hidden of document.querySelectorAll('.__se__focus__temp__')) hidden.setAttribute('aria-label', '-');
}
