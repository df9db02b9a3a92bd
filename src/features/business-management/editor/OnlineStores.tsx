/*
 * Lists a business's online stores and lets the member add, edit and remove links. The three
 * actions differ only in the pair they hand to `replace`: nothing and a link, a link and its new
 * form, or a link and nothing. From there `sendLinks` merges the change into the stored links and
 * sends the whole list, and `save` takes the new rows from the reply.
 */
import { Pencil, Trash2 } from 'lucide-react';
import { memo } from 'react';
import type { BusinessDataList } from '@/api/businesses';
import type { OnlineStoreReq } from '@/api/businessManagement';
import { askToDelete } from '@/components/dialogs/askFirst';
import type { Option } from '@/components/fields';
import { Parts } from '@/components/Parts';
import { RoundNetworkImage } from '@/components/pictures/tiles';
import { RoundButton } from '@/components/RoundButton';
import { orFail } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { fetchOrTell } from '@/core/MyApp';
import { textOf } from '@/core/record';
import { showDialog } from '@/navigation/RouteGenerator';
import styles from './rows.module.css';
import { Section } from './Section';
import { StoreDialog } from './StoreDialog';
import type { SavedBusiness } from './useSavedBusiness';

const linksOf = ({ online_stores }: BusinessDataList): OnlineStoreReq[] =>
  online_stores.map(({ id, url }) => ({ id: textOf(id), url: textOf(url) }));
/**
 * Null matches nothing: its id reads as undefined, which doesn't equal a link's text id, so
 * `other.url` isn't reached.
 */
const isSame = (one: OnlineStoreReq, other: OnlineStoreReq | null) => one.id === other?.id && one.url === other.url;

const hasSameStore = (one: OnlineStoreReq, other: OnlineStoreReq | null) => one.id === other?.id;

/** The business's links to online stores. */
export const OnlineStores = memo(function OnlineStores({ business, cubit, save, stored }: SavedBusiness) {
  const stores = business.online_stores;
  const links = linksOf(business);

  /**
   * Saves a link in place of an old one; null stands for none. Each change sends all links, so the stored ones are
   * loaded first: another device may have added some.
   */
  async function sendLinks(old: OnlineStoreReq | null, link: OnlineStoreReq | null) {
    // These are the links stored now, not `links` from the rendering, which may be out of date by
    // the time a dialog is answered.
    const now = linksOf(await stored());
    // If another device has changed the old link's address, the link to the same store goes.
    const isOld = now.some((one) => isSame(one, old)) ? isSame : hasSameStore;
    // The second condition drops an exact copy of the new link, as it is appended below and would
    // otherwise stand twice. Say A:x and B:y are stored and A:x becomes A:z: B:y is left, and B:y,
    // A:z are sent. If A:x has meanwhile become A:w, no link is the same as the old one, so A:w
    // goes by its store. With null as the old link, only a copy of the new one is dropped.
    const others = now.filter((one) => !isOld(one, old) && !isSame(one, link));
    return cubit.saveOnlineStores(business.id, link ? [...others, link] : others);
  }
  // The rows come from the reply because they show a name and a logo, which the links sent don't
  // have. The result of `save` goes back to the dialog, which closes only if it is true.
  const replace = (...change: Parameters<typeof sendLinks>) =>
    save(sendLinks(...change), ({ model }) => (model.data.length > 0 ? { online_stores: model.data } : null));

  async function add(): Promise<void> {
    const reply = await fetchOrTell(async () => orFail(await cubit.getOnlineStores()));
    if (!reply) return;
    const kinds = reply.model.data.map(({ id, name }) => ({ value: textOf(id), text: textOf(name) }));
    const isNew = ({ value }: Option) => !links.some(({ id }) => id === value);
    // The first store without a link is preselected. With stores A, B and C and a link to A, that
    // is B; if they have links already, it is A again, as a store may have several.
    const id = (kinds.find(isNew) ?? kinds[0])?.value ?? '';
    showDialog(<StoreDialog kinds={kinds} link={{ id, url: '' }} onSave={(link) => replace(null, link)} />);
  }

  const edit = (index: number) => {
    // `links` is mapped from `stores`, so an index fits both. It comes from the rows on show, so
    // these must begin with the first store and keep the order.
    const link = links[index]!;
    // A single kind disables the choice in the dialog, so an edit changes the address but not the
    // store. The link as it was on opening goes along as the old one.
    showDialog(
      <StoreDialog
        kinds={[{ value: link.id, text: textOf(stores[index]!.name) }]}
        link={link}
        onSave={(changed) => replace(link, changed)}
      />,
    );
  };

  const remove = (index: number) =>
    askToDelete(label('app_str_delete_store', 'Are you sure you want to delete this online store?'), () =>
      replace(links[index]!, null),
    );

  return (
    <Section
      title={label('app_str_business_detail_online_store', 'Online stores')}
      info={label('app_str_info_business_online_store_info', 'Where customers can order from you online')}
      button={{ text: label('app_str_add_new', 'Add new'), run: add }}
    >
      <Parts items={stores}>
        {(shown) => (
          <ul className={styles.rows}>
            {shown.map(({ id, name, logo }, index) => (
              <li key={textOf(id)}>
                <button type="button" className={styles.store} onClick={() => edit(index)}>
                  <RoundNetworkImage image={textOf(logo)} />
                  {textOf(name)}
                  <Pencil aria-hidden="true" />
                </button>
                <RoundButton
                  icon={<Trash2 />}
                  name={`${label('app_str_delete', 'Delete')}: ${textOf(name)}`}
                  onClick={() => remove(index)}
                />
              </li>
            ))}
          </ul>
        )}
      </Parts>
    </Section>
  );
});
