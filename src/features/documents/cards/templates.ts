import { ask } from '@/api/ask';
import { getBusinessDoc, saveBusinessDoc } from '@/api/documents';
import { choosePhoto } from '@/components/picking/choosePhoto';
import { act, MyApp } from '@/core/MyApp';

type CardKind = 'groupIdTemplate' | 'joinGroupTemplate';

/** The picture behind a group's cards of that kind: the one that was uploaded last, or an empty text. */
export async function templateOf(business_id: string, template_subtype: CardKind): Promise<string> {
  const wanted = { document_type: 'document', type: 'group', template_subtype, page: '1', limit: '100' };
  const { data } = await ask(getBusinessDoc, { business_id, ...wanted });
  return data.at(-1)?.front_full_url ?? '';
}

interface NewTemplate {
  groupId: string;
  kind: CardKind;
  name: string;
  /** Loads the templates anew. */
  onUploaded: () => Promise<unknown>;
}

/** Lets the creator of a group put another picture behind its cards. */
export const chooseTemplate = ({ groupId, kind, name, onUploaded }: NewTemplate): void =>
  choosePhoto((picture) =>
    act(async () => {
      const { message } = await ask(saveBusinessDoc, {
        business_id: groupId,
        type: 'group',
        template_subtype: kind === 'groupIdTemplate' ? 'groupIdCard' : kind,
        document_data: {
          position: 0,
          doc_name: name,
          front_image: picture,
          back_image: picture,
          template_subtype: kind,
          document_type: 'document',
        },
        visibility: '1',
      });
      MyApp.showDone(message);
      await onUploaded();
    }),
  );
