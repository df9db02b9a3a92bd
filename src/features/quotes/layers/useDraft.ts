import { useRef, useState } from 'react';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { DOUBLE_TAP } from '@/platform/openOnce';
import { isEmpty, MOST_LAYERS, newDraft, newLayer } from './draft';

/** The member's work on the picture. Leaving asks first, unless a picture was made of it. */
export function useDraft() {
  const [draft, setDraft] = useState(newDraft);
  /** The draft that the last picture was made of. */
  const [kept, setKept] = useState(draft);
  /** The index of the text that was touched last, which the style panel changes. */
  const [touched, setTouched] = useState(0);
  useUnsavedChanges(draft !== kept && !isEmpty(draft));

  const lastAdded = useRef(-DOUBLE_TAP);
  function addText(): void {
    // A double tap adds one text only: nothing takes a second one away again.
    const isSecondTap = performance.now() - lastAdded.current < DOUBLE_TAP;
    if (isSecondTap && draft.layers.at(-1)!.text === '') return;
    if (draft.layers.length === MOST_LAYERS) {
      MyApp.showToast(label('app_str_most_texts', 'You can add maximum 3 input text inputs only'));
      return;
    }
    lastAdded.current = performance.now();
    setTouched(draft.layers.length);
    setDraft({ ...draft, layers: [...draft.layers, newLayer] });
  }

  return { draft, setDraft, touched, setTouched, addText, keepDraft: () => setKept(draft) };
}
