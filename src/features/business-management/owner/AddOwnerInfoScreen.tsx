import { useId, useState } from 'react';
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
import { useClose } from '@/navigation/hooks';
import { OwnerInfoCubit } from '../OwnerInfoCubit';
import { OwnerForm } from './OwnerForm';
import { type OwnerDraft, ownerDraft, ownerRequest } from './ownerDraft';

interface AddOwnerInfoScreenProps {
  businessId: string;
  /** The one to edit; without it the page adds a new one. */
  owner?: Owners;
}

/** The form of one owner of the member's business. It closes with what was saved, as far as the reply tells. */
export function AddOwnerInfoScreen({ businessId, owner }: AddOwnerInfoScreenProps) {
  const form = useId();
  const close = useClose<OwnerData | null>();
  const [cubit] = useState(() => new OwnerInfoCubit());
  const countries = useLoad(null, async () => orFail(await cubit.getCountryCode()).countries);
  const load = async () =>
    owner ? ownerDraft(owner, orFail(await cubit.getOwnerInfo(owner.id)).model.data) : ownerDraft();
  const page = useLoad(null, load);

  const save = (onTopOf: (now: OwnerDraft) => OwnerDraft) =>
    act(async () => {
      const sent = { ...ownerRequest(onTopOf(await load())), business_id: businessId };
      const outcome = owner ? await cubit.editOwner({ id: owner.id, ...sent }) : await cubit.addOwner(sent);
      const { data, message } = orFail(outcome).model;
      close(data);
      MyApp.showDone(message);
    });

  return (
    <Screen
      title={label('app_str_add_owner', 'Add owner')}
      actions={page.data && <SaveButton form={form} text={label('app_str_save', 'Save')} />}
    >
      <LoadedPage page={page} placeholder={<LoadForm />}>
        {(start) => <OwnerForm id={form} start={start} countries={countries} onSave={save} />}
      </LoadedPage>
    </Screen>
  );
}
