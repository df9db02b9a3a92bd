import { useRef, useState } from 'react';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { DOUBLE_TAP } from '@/platform/openOnce';
import { isEmpty, MOST_LAYERS, newDraft, newLayer } from './draft';

/** The member's work on the picture. Nobody loses it without a question, unless a picture was made of it. */
export function useDraft() {
  const [draft, setDraft] = useState(newDraft);
  /** What the last picture was made of. */
  const [kept, setKept] = useState(draft);
  /** The text that was touched last: the styles are for it. */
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
