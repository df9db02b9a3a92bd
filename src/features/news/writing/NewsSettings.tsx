import { Lightbulb, X } from 'lucide-react';
import { useState } from 'react';
import { ask } from '@/api/ask';
import { saveUserInterestinNews } from '@/api/news';
import { AppBarActionButton } from '@/components/AppBarActionButton';
import { IconButton } from '@/components/IconButton';
import { LoadedPage } from '@/components/LoadedPage';
import { Note } from '@/components/Note';
import { Bar, CustomShimmer, repeat } from '@/components/placeholders/CustomShimmer';
import { Screen } from '@/components/Screen';
import { Section } from '@/components/Section';
import { TextButton } from '@/components/TextButton';
import { useLoad } from '@/components/useLoad';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { useClose, useOpenPage } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import { loadNewsCategories, type NewsCategory } from '../shared';
import { AddMoreLocation } from './AddMoreLocation';
import { type Interests, keepInterests, storedInterests, toggled } from './interests';
import styles from './settings.module.css';

const title = () => label('app_str_what_you_are_interested_in', 'What are you interested in?');

/** Asks what the member wants to read about. Closes with "refresh" once that has been saved. */
export function NewsSettings() {
  const page = useLoad('', async () => ({ start: await storedInterests(), categories: await loadNewsCategories() }));
  if (page.data) return <InterestsForm {...page.data} />;
  return (
    <Screen title={title()}>
      <LoadedPage page={page} placeholder={<LoadInterests />} />
    </Screen>
  );
}

const LoadInterests = () => (
  <>
    <Hint />
    <Section title={label('app_str_location', 'Location')}>
      <CustomShimmer>
        <Bar height={48} radius={8} />
      </CustomShimmer>
    </Section>
    <Section title={label('app_str_categories', 'Categories')}>
      <CustomShimmer>
        <div className={styles.categories}>
          {repeat(6, (category) => (
            <Bar key={category} height={56} radius={8} />
          ))}
        </div>
      </CustomShimmer>
    </Section>
  </>
);

const Hint = () => (
  <div className={styles.hint}>
    <Note Icon={Lightbulb}>
      {label(
        'app_str_news_interest_suggestion',
        'Select some categories and locations you are interested in to help personalize your news experience',
      )}
    </Note>
  </div>
);

function InterestsForm({ start, categories }: { start: Interests; categories: readonly NewsCategory[] }) {
  const openPage = useOpenPage();
  const close = useClose<'refresh'>();
  const [interests, setInterests] = useState(start);
  const { category, states, district } = interests;
  const change = (changes: Partial<Interests>) => setInterests({ ...interests, ...changes });
  const hasPlaces = states.length + district.length > 0;
  useUnsavedChanges(interests !== start);

  const save = () =>
    act(async () => {
      const { data, message } = await ask(saveUserInterestinNews, { states, category_ids: category, district });
      await keepInterests(data);
      MyApp.showSuccess(message, 'toast');
      close('refresh');
    });

  function addPlaces(): void {
    void lightHaptic();
    openPage(<AddMoreLocation states={states} district={district} onSave={change} />);
  }

  return (
    <Screen title={title()} actions={<AppBarActionButton text={label('app_str_save', 'Save')} onClick={save} />}>
      <Hint />
      <Section
        className={styles.section}
        title={label('app_str_location', 'Location')}
        action={
          <TextButton className={styles.more} onClick={addPlaces}>
            {label('app_str_add_more', 'Add More')}
          </TextButton>
        }
      >
        {!hasPlaces && (
          <button type="button" className={styles.addPlaces} onClick={addPlaces}>
            {label('app_str_add_locations', 'Add locations')}
          </button>
        )}
        <Places names={states} onChange={(states) => change({ states })} />
        <Places names={district} onChange={(district) => change({ district })} />
      </Section>
      <Section title={label('app_str_categories', 'Categories')}>
        <div className={styles.categories}>
          {categories.map(({ category_id, name }) => (
            <button
              key={category_id}
              type="button"
              aria-pressed={category.includes(category_id)}
              onClick={() => {
                void lightHaptic();
                change({ category: toggled(category, category_id) });
              }}
            >
              {name}
            </button>
          ))}
        </div>
      </Section>
    </Screen>
  );
}

function Places({ names, onChange }: { names: readonly string[]; onChange: (names: string[]) => void }) {
  return names.map((name) => (
    <div key={name} className={styles.place}>
      {name}
      <IconButton
        name={`${label('app_str_remove', 'Remove')}: ${name}`}
        onClick={() => onChange(names.filter((one) => one !== name))}
      >
        <X size={20} />
      </IconButton>
    </div>
  ));
}
