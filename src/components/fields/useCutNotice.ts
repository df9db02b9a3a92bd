import { type RefObject, useEffect, useEffectEvent } from 'react';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';

/** How a pasted text can come in. From the clipboard of a phone's keyboard, it counts as typed: `insertText`. */
const AT_ONCE = ['insertFromPaste', 'insertFromDrop', 'insertText'];

/** Tells the member if a pasted text is too long for a field: browsers cut it without a word. */
export function useCutNotice(
  field: RefObject<HTMLInputElement | HTMLTextAreaElement | null>,
  most = Number.POSITIVE_INFINITY,
  digitsOnly = false,
): void {
  const look = useEffectEvent(({ data, inputType }: InputEvent) => {
    if (!data || data.length < 2 || !AT_ONCE.includes(inputType)) return;
    const { selectionStart, selectionEnd, value } = field.current!;
    // A copied line often ends with a line break, which nobody misses.
    const added = data.replace(digitsOnly ? /\D/g : /\r/g, '').trimEnd();
    const replaced = (selectionEnd ?? 0) - (selectionStart ?? 0);
    if (value.length - replaced + added.length <= most) return;
    MyApp.showSnackBar(label('app_str_text_was_cut', 'This text is too long for the field, so its end was cut off.'));
  });
  useEffect(() => {
    const element = field.current!;
    const listener = (event: Event) => look(event as InputEvent);
    element.addEventListener('beforeinput', listener);
    return () => element.removeEventListener('beforeinput', listener);
  }, [field]);
}
