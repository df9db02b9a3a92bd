/*
 * Loads the names of the template categories and shows them as a sideways row of buttons, each of
 * which passes its name to the caller.
 */
import { ask } from '@/api/ask';
import { getCategory } from '@/api/directory';
import { PillButton } from '@/components/PillButton';
import { SidewaysRow } from '@/components/SidewaysRow';
import { useLoad } from '@/components/useLoad';
import { choiceText } from '@/core/choiceText';
import { label } from '@/core/LanguageLabels';
import styles from './CategoryBar.module.css';

/** The categories of the templates. A tap on one asks for its templates. */
export function CategoryBar({ onChoose }: { onChoose: (name: string) => void }) {
  const { data, failure, reload } = useLoad(null, async () => {
    const { data: names } = await ask(getCategory, { key: 'document_category' });
    // An empty answer still gives one button, so there is a category to open.
    return names.length > 0 ? names : [label('app_str_trending', 'Trending')];
  });
  // The name goes to onChoose as it was loaded, since later requests use it; choiceText serves the
  // display only. After a failure a button to try again joins the row.
  return (
    <SidewaysRow className={styles.bar}>
      {data?.map((name) => (
        <PillButton key={name} className={styles.category} onClick={() => onChoose(name)}>
          {choiceText(name)}
        </PillButton>
      ))}
      {failure !== null && <PillButton onClick={reload}>{label('app_str_retry', 'Retry')}</PillButton>}
    </SidewaysRow>
  );
}
