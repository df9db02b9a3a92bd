import { useId, useRef, useState } from 'react';
import type { Owners } from '@/api/businesses';
import type { OwnerData } from '@/api/businessManagement';
import { LoadedPage } from '@/components/LoadedPage';
import { LoadForm } from '@/components/placeholders/LoadForm';
import { SaveButton } from '@/components/SaveButton';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { orFail } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { type Loose, textOf } from '@/core/record';
import { useClose } from '@/navigation/hooks';
import { OwnerInfoCubit } from '../OwnerInfoCubit';
import { useArrived } from '../useArrived';
import { OwnerForm } from './OwnerForm';
import { type OwnerDraft, ownerDraft, ownerRequest } from './ownerDraft';

interface AddOwnerInfoScreenProps {
  businessId: string;
  /** The owner to edit. Without one, the page adds a new one. */
  owner?: Owners;
  /** The ids of all owners of the business. */
  known: readonly Loose[];
}

/** The form of one owner of the member's business. Closes with the saved owner, or with null if the reply has none. */
export function AddOwnerInfoScreen({ businessId, owner, known }: AddOwnerInfoScreenProps) {
  const form = useId();
  const close = useClose<OwnerData | null>();
  const [cubit] = useState(() => new OwnerInfoCubit());
  const countries = useLoad(null, async () => orFail(await cubit.getCountryCode()).countries);
  const id = useRef(textOf(owner?.id));
  const arrivedId = useArrived('full_name');
  async function load() {
    const profile = id.current === '' ? undefined : orFail(await cubit.getOwnerInfo(id.current)).model.data;
    return { profile, draft: ownerDraft(owner, profile) };
  }
  const page = useLoad(null, load);

  const save = (onTopOf: (now: OwnerDraft) => OwnerDraft) =>
    act(async function send(): Promise<void> {
      const { profile, draft } = await load();
      const sent = { ...ownerRequest(onTopOf(draft), profile), business_id: businessId };
      try {
        const outcome =
          id.current === '' ? cubit.addOwner({ ...sent, before: known }) : cubit.editOwner({ id: id.current, ...sent });
        const { data, message } = orFail(await outcome).model;
        close(data);
        MyApp.showSuccess(message);
      } catch (failure) {
        id.current = arrivedId(failure, sent.full_name);
        return send();
      }
    });

  return (
    <Screen
      title={label('app_str_add_owner', 'Add owner')}
      actions={page.data && <SaveButton form={form} text={label('app_str_save', 'Save')} />}
    >
      <LoadedPage page={page} placeholder={<LoadForm />}>
        {({ draft }) => <OwnerForm id={form} start={draft} countries={countries} onSave={save} />}
      </LoadedPage>
    </Screen>
  );
}
