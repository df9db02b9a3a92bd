import { useState } from 'react';
import type { AdDetails } from '@/api/marketplace';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { Observable, useObservable } from '@/core/observable';
import { draftOf } from './adDraft';
import { SubmitAFreeAddPage2 } from './SubmitAFreeAddPage2';

/** Takes the ad as the back end has it now. Closes with "saved" once the change is. */
export function EditExistingAdd({ advertisement }: { advertisement: AdDetails }) {
  const [start] = useState(() => draftOf(advertisement));
  const [draft] = useState(() => new Observable(start));
  useUnsavedChanges(useObservable(draft) !== start);
  return <SubmitAFreeAddPage2 draft={draft} />;
}
