import { Bookmark, FilePenLine, Newspaper } from 'lucide-react';
import { useState } from 'react';
import { label } from '@/core/LanguageLabels';
import { lightHaptic } from '@/platform/device';
import { DraftList } from './DraftList';
import { NewsDashboard } from './NewsDashboard';
import styles from './NewsTabs.module.css';
import { SaveNewsList } from './SaveNewsList';

const TABS = [
  { id: 'home', Icon: Newspaper, Page: NewsDashboard, text: () => label('app_str_bottombar_menu_item_home', 'Home') },
  { id: 'saved', Icon: Bookmark, Page: SaveNewsList, text: () => label('app_str_saved', 'Saved') },
  { id: 'drafts', Icon: FilePenLine, Page: DraftList, text: () => label('app_str_drafts', 'Drafts') },
];

/** The club's news, and what the member has saved and written. A tab starts afresh each time. */
export function NewsTabs() {
  const [current, setCurrent] = useState(TABS[0]!);
  return (
    <>
      <div className={styles.page}>
        <current.Page />
      </div>
      <nav data-floor className={styles.bar} aria-label={label('app_str_news', 'News')}>
        {TABS.map((tab) => (
          <button
            type="button"
            key={tab.id}
            aria-current={tab === current ? 'page' : undefined}
            onClick={() => {
              void lightHaptic();
              setCurrent(tab);
            }}
          >
            <tab.Icon size={20} aria-hidden="true" />
            {tab.text()}
          </button>
        ))}
      </nav>
    </>
  );
}
