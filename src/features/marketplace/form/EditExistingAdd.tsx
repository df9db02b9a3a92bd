import { useState } from 'react';
import { orRenew } from '@/api/ask';
import type { AdDetails } from '@/api/marketplace';
import { recognised } from '@/components/picking/recognised';
import { useEdits } from '@/components/useEdits';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { loadOpenAd } from '../store';
import { draftOf, saveAd, toldOf } from './adDraft';
import { SubmitAFreeAddPage2 } from './SubmitAFreeAddPage2';

/** The form for changes to an ad, which it takes as the back end has it now. Closes with "saved". */
export function EditExistingAdd({ advertisement }: { advertisement: AdDetails }) {
  const { draft, change, hasChanges, onTopOf, asksFirst } = useEdits(draftOf(advertisement), {
    together: [['city', 'city_name'], ['price'], ['descriptions']],
    lists: ['video_link', 'pictures'],
  });
  useUnsavedChanges(hasChanges);
  /** All pictures that the form held whenever it was saved: a save may have arrived though its reply got lost. */
  const [known] = useState(() => new Set<string | File>(advertisement.advertisement_images));
  // Any change makes another list, even one that is taken back.
  const keepsPictures = draft.pictures === advertisement.advertisement_images;
  return (
    <SubmitAFreeAddPage2
      value={draft}
      onChange={change}
      keepsPictures={keepsPictures}
      onSave={async (files, submit) => {
        const now = draftOf(await orRenew(loadOpenAd(draft.id)));
        if (asksFirst(now, toldOf, submit)) return false;
        if (keepsPictures) {
          await saveAd(onTopOf(now));
          return true;
        }
        for (const picture of draft.pictures) known.add(picture);
        const ad = onTopOf({ ...now, pictures: await recognised(now.pictures, [...known], files) });
        await saveAd(ad, await files(ad.pictures));
        return true;
      }}
    />
  );
}
