import type { AdDetails } from '@/api/marketplace';
import { useEdits } from '@/components/useEdits';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { loadAd } from '../store';
import { draftOf, saveAd } from './adDraft';
import { SubmitAFreeAddPage2 } from './SubmitAFreeAddPage2';

/** Takes the ad as the back end has it now. Closes with "saved" once the change is. */
export function EditExistingAdd({ advertisement }: { advertisement: AdDetails }) {
  const { draft, change, hasChanges, onTopOf } = useEdits(draftOf(advertisement));
  useUnsavedChanges(hasChanges);
  return (
    <SubmitAFreeAddPage2
      value={draft}
      onChange={change}
      onSave={async (files) => {
        const ad = onTopOf(draftOf(await loadAd(draft.id)));
        await saveAd(ad, await files(ad.pictures));
      }}
    />
  );
}
