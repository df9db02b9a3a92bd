/*
 * Lists magazines as a grid of covers that loads page by page. `usePagedList` asks for the pages
 * and holds the items, `ListBody` chooses between placeholder, empty notice and grid, and pulling
 * down refreshes once the first load is over. A tap opens the details with the record already in
 * the list, so no further request for it is needed.
 */
import { ask } from '@/api/ask';
import { MAGAZINES_AT_ONCE, type MagazineListData, magazineList } from '@/api/magazines';
import { ListBody } from '@/components/ListBody';
import { NoDataFound } from '@/components/Notice';
import { Picture } from '@/components/Picture';
import { PullToRefresh } from '@/components/PullToRefresh';
import { Bar, CustomShimmer, repeat } from '@/components/placeholders/CustomShimmer';
import { Screen } from '@/components/Screen';
import { usePagedList } from '@/components/usePagedList';
import { dateText } from '@/core/dates';
import { label } from '@/core/LanguageLabels';
import { useOpenPage } from '@/navigation/hooks';
import { mediumHaptic } from '@/platform/device';
import { MagazineDetails } from '.';
import styles from './MagazineListScreen.module.css';

/** The covers of the club's magazines. */
export function MagazineListScreen() {
  const list = usePagedList('magazines', async (page) => {
    const { data } = await ask(magazineList, { page });
    // A full page means that there may be another. If the total is an exact multiple of
    // `MAGAZINES_AT_ONCE`, one more request is made, which comes back empty and ends the list.
    return { items: data, more: data.length === MAGAZINES_AT_ONCE };
  });
  return (
    <Screen title={label('app_str_magazines', 'Magazines')}>
      {!list.isFirstLoad && <PullToRefresh onRefresh={list.refresh} />}
      <ListBody
        list={list}
        placeholder={<Placeholder />}
        empty={<NoDataFound hint={label('app_str_magazines_hint', 'Magazines of the club appear here')} />}
      >
        <ul className={styles.grid}>
          {list.items.map((magazine) => (
            <li key={magazine.id}>
              <Magazine magazine={magazine} />
            </li>
          ))}
        </ul>
      </ListBody>
    </Screen>
  );
}

function Magazine({ magazine }: { magazine: MagazineListData }) {
  const openPage = useOpenPage();
  function open(): void {
    void mediumHaptic();
    // `MagazineDetails` comes from the feature's index, which loads it through a dynamic import;
    // importing its module directly would tie the two screens' code together.
    openPage(<MagazineDetails magazine={magazine} />);
  }
  return (
    <button type="button" className={styles.magazine} onClick={open}>
      <Picture className={styles.cover} src={magazine.front_full_url} />
      <b>{magazine.doc_name || label('app_str_magazine', 'Magazine')}</b>
      <span>{dateText(magazine.created_at)}</span>
    </button>
  );
}

/**
 * Six tiles in the same grid and tile styles as the real covers, so that the layout changes little
 * when these arrive.
 */
const Placeholder = () => (
  <CustomShimmer>
    <div className={styles.grid}>
      {repeat(6, (tile) => (
        <div key={tile} className={styles.magazine}>
          <Bar ratio={0.7} radius={8} />
          <Bar height={46} radius={8} />
        </div>
      ))}
    </div>
  </CustomShimmer>
);
