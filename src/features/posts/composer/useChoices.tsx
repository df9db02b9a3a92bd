import { ask } from '@/api/ask';
import { getCategoryAndModKeywords, groupPrivacyList } from '@/api/posts';
import { choicesFrom, type ListEntry, ListSelection } from '@/components/ListSelection';
import { useLoad } from '@/components/useLoad';
import { choiceText } from '@/core/choiceText';
import { fetchOrTell } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { namesIn } from '@/core/record';
import { useOpenPage } from '@/navigation/hooks';

interface Choice {
  title: string;
  selected?: string;
  onSelect: (item: ListEntry) => void;
}

/** Loads a list to choose from. `choose` opens it; if loading has failed, it tries again first. */
export function useChoices(key: string, load: () => Promise<ListEntry[]>, stored?: () => Promise<ListEntry[] | null>) {
  const openPage = useOpenPage();
  const { data, setData } = useLoad(key, load, { stored });
  const show = (items: ListEntry[], choice: Choice) => openPage(<ListSelection {...choice} items={items} />);

  async function choose(choice: Choice): Promise<void> {
    if (data) return show(data, choice);
    const items = await fetchOrTell(load);
    if (!items) return;
    setData(items);
    show(items, choice);
  }
  return { items: data ?? [], choose };
}

/** Returns the categories as they were loaded last time; null if there are none. */
export async function storedCategories(): Promise<ListEntry[] | null> {
  const names = namesIn(await Pref.getString(Pref.postCategories));
  return names[0] ? choicesFrom(names) : null;
}

export async function fetchCategories(): Promise<ListEntry[]> {
  try {
    const { categories } = (await ask(getCategoryAndModKeywords)).data;
    void Pref.setString(Pref.postCategories, categories.join(', '));
    return choicesFrom(categories);
  } catch (error) {
    const stored = await storedCategories();
    if (!stored) throw error;
    return stored;
  }
}

/** Loads the designations that the readers of a group's post can be limited to. */
export async function fetchPrivacyOptions(site_id: string): Promise<ListEntry[]> {
  const { data } = await ask(groupPrivacyList, { site_id });
  return data.map(({ name, group_designation_id }) => ({ name: choiceText(name), id: group_designation_id }));
}
