import { HandCoins, ShoppingCart, Wrench } from 'lucide-react';
import { useState } from 'react';
import { CustomLinearLoading } from '@/components/CustomLinearLoading';
import type { ListEntry } from '@/components/ListSelection';
import { LoadedPage } from '@/components/LoadedPage';
import { Screen } from '@/components/Screen';
import { SocialButton } from '@/components/SocialButton';
import { useLoad } from '@/components/useLoad';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import { Observable, useObservable } from '@/core/observable';
import { useClose, useOpenPage } from '@/navigation/hooks';
import { adKinds } from '../store';
import { type AdDraft, isBegun, loadMainCategories, makeAd, newAd } from './adDraft';
import styles from './form.module.css';
import { SubmitAFreeAddPage2 } from './SubmitAFreeAddPage2';

const ICONS = { 0: ShoppingCart, 1: HandCoins, 2: Wrench };

/**
 * Asks what a new ad is for. The page keeps the draft while the member goes to the form and back, and closes once the
 * ad is saved.
 */
export function CreateNewAdd() {
  const openPage = useOpenPage();
  const close = useClose();
  const [draft] = useState(() => new Observable(newAd));
  const value = useObservable(draft);
  const categories = useLoad('', loadMainCategories);
  useUnsavedChanges(isBegun(value));

  const openForm = (all: readonly ListEntry[]) =>
    openPage(<NewAdForm draft={draft} categories={all} />, {
      callback: (result?: 'saved') => result && close(),
    });

  return (
    <Screen
      title={label('app_str_marketplace_add_ads', 'New ad')}
      footer={
        categories.data && (
          <SocialButton text={label('app_str_next', 'Next')} onClick={() => openForm(categories.data!)} />
        )
      }
    >
      <LoadedPage page={categories} placeholder={<CustomLinearLoading />}>
        {() => (
          <div className={styles.kindPage}>
            <h2>{label('app_str_what_do_you_want_to_do', 'WHAT DO YOU WANT TO DO?')}</h2>
            <div className={styles.kinds}>
              {adKinds().map(([kind, name]) => {
                const Icon = ICONS[kind];
                return (
                  <button
                    key={kind}
                    type="button"
                    aria-pressed={kind === value.ads_type}
                    onClick={() => draft.set({ ...value, ads_type: kind })}
                  >
                    <Icon size={32} strokeWidth={1.6} aria-hidden="true" />
                    {name}
                  </button>
                );
              })}
            </div>
            <Example kind={value.ads_type} />
          </div>
        )}
      </LoadedPage>
    </Screen>
  );
}

interface NewAdFormProps {
  /** The page below holds the draft, which outlives this one. */
  draft: Observable<AdDraft>;
  categories: readonly ListEntry[];
}

function NewAdForm({ draft, categories }: NewAdFormProps) {
  return (
    <SubmitAFreeAddPage2
      isNew
      categories={categories}
      value={useObservable(draft)}
      onChange={(changes) => draft.set({ ...draft.value, ...changes })}
      onSave={async (files) => {
        await makeAd(draft, await files());
        return true;
      }}
    />
  );
}

function Example({ kind }: { kind: string }) {
  if (kind === '0') return null;
  return (
    <section className={styles.example}>
      <h2>{label('app_str_marketplace_example', 'Example')}</h2>
      <p>
        {kind === '1'
          ? label('app_str_marketplace_select_type_sell_example', 'Teak table, seats six, well kept')
          : label('app_str_marketplace_select_type_service_example', 'Bicycle repair at your door')}
      </p>
    </section>
  );
}
