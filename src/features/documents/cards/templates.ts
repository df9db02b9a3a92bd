import { useState } from 'react';
import { ask } from '@/api/ask';
import { getBusinessDoc, saveBusinessDoc } from '@/api/documents';
import { HasArrivedBefore } from '@/api/sendChange';
import { choosePhoto } from '@/components/picking/choosePhoto';
import { IN_ITS_SIZE } from '@/components/picking/pick';
import { type Loaded, useLoad } from '@/components/useLoad';
import { act, MyApp } from '@/core/MyApp';

type CardKind = 'groupIdTemplate' | 'joinGroupTemplate';

/** Returns the picture behind a group's cards of this kind: the one uploaded last, or "" for none. */
export async function templateOf(business_id: string, template_subtype: CardKind): Promise<string> {
  const wanted = { document_type: 'document', type: 'group', template_subtype, page: '1', limit: '100' };
  const { data } = await ask(getBusinessDoc, { business_id, ...wanted });
  return data.at(-1)?.front_full_url ?? '';
}

/**
 * Loads a page with the picture of a card. Call the returned function after an upload: the page then starts anew, and
 * says if the new picture doesn't come. A message beside the old one would read as if nothing had been saved.
 */
export function useWithTemplate<T>(groupId: string, load: () => Promise<T>): [Loaded<T>, () => void] {
  const [uploads, setUploads] = useState(0);
  return [useLoad([groupId, uploads], load), () => setUploads((before) => before + 1)];
}

interface NewTemplate {
  groupId: string;
  kind: CardKind;
  name: string;
  /** Shows the new picture. */
  onUploaded: () => void;
}

/** Lets the creator of a group put another picture behind its cards. */
export const chooseTemplate = ({ groupId, kind, name, onUploaded }: NewTemplate): void =>
  choosePhoto(
    (picture) =>
      act(async () => {
        const send = () =>
          ask(saveBusinessDoc, {
            business_id: groupId,
            type: 'group',
            template_subtype: kind === 'groupIdTemplate' ? 'groupIdCard' : kind,
            position: 0,
            document: {
              doc_name: name,
              front_image: picture,
              back_image: picture,
              template_subtype: kind,
              document_type: 'document',
            },
            visibility: '1',
          });
        const { message } = await send().catch((failure) => {
          // The picture chosen last counts, so it is sent even if an earlier one has arrived.
          if (failure instanceof HasArrivedBefore) return send();
          throw failure;
        });
        MyApp.showSuccess(message);
        onUploaded();
      }),
    // An ID card is looked at closely: its picture keeps more detail.
    kind === 'groupIdTemplate' ? { quality: 90, cameraQuality: 100 } : IN_ITS_SIZE,
  );
