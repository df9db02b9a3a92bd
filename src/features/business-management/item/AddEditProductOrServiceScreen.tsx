import { useId, useRef, useState } from 'react';
import type { ProductData, ServiceData } from '@/api/businessManagement';
import { LoadedPage } from '@/components/LoadedPage';
import { LoadForm } from '@/components/placeholders/LoadForm';
import { SaveButton } from '@/components/SaveButton';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import type { Loose } from '@/core/record';
import { useClose } from '@/navigation/hooks';
import { BusinessCubit } from '../BusinessCubit';
import { useArrived } from '../useArrived';
import { ItemForm } from './ItemForm';
import { type Item, newItem, product, service } from './kinds';

interface AddEditProductOrServiceScreenProps {
  businessId: string;
  /** True for a product, false for a service. */
  isProduct: boolean;
  /** The id of the product or service; empty for a new one. */
  itemId: string;
  /** The ids of all products, or else all services, that the business has. */
  known: readonly Loose[];
}

/** The form of a product or a service. Closes with the saved record, or with null if the reply has none. */
export function AddEditProductOrServiceScreen(props: AddEditProductOrServiceScreenProps) {
  const { businessId, isProduct, itemId, known } = props;
  const kind = isProduct ? product : service;
  const form = useId();
  const close = useClose<ProductData | ServiceData | null>();
  const [cubit] = useState(() => new BusinessCubit());
  const id = useRef(itemId);
  const arrivedId = useArrived('name');
  const load = async () => (id.current === '' ? newItem : kind.load(cubit, id.current));
  const page = useLoad(null, load);
  const lastTry = useRef<{ files: File[]; picturesBefore: number }>({ files: [], picturesBefore: 0 });
  const [arrived] = useState(() => new Set<File>());

  const save = (onTopOf: (now: Item) => Item | null) =>
    act(async function send(): Promise<void> {
      const now = await load();
      const merged = onTopOf(now);
      if (!merged) return;
      const { pictures, ...texts } = merged;
      // If the reply to the last try got lost, its pictures may be stored. Sent again, they would be there twice, and
      // the back end can't delete single ones.
      const { files, picturesBefore } = lastTry.current;
      if (now.pictures.length >= picturesBefore + files.length) for (const file of files) arrived.add(file);
      const added = pictures.filter((picture) => picture instanceof File && !arrived.has(picture)) as File[];
      lastTry.current = { files: added, picturesBefore: now.pictures.length };
      const sent = { ...texts, business_id: businessId, id: id.current, before: known };
      try {
        const { data, message } = await kind.save(cubit, sent, added);
        close(data);
        MyApp.showSuccess(message);
      } catch (failure) {
        id.current = arrivedId(failure, sent.name);
        return send();
      }
    });

  return (
    <Screen
      title={kind.texts().title}
      actions={page.data && <SaveButton form={form} text={label('app_str_save', 'Save').toUpperCase()} />}
    >
      <LoadedPage page={page} placeholder={<LoadForm />}>
        {(start) => <ItemForm id={form} kind={kind} start={start} onSave={save} />}
      </LoadedPage>
    </Screen>
  );
}
