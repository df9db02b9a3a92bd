/*
 * Lists the owners of a business with their picture and contact details, and lets the member add,
 * edit and remove them. Adding and editing share a form on a page of its own, which gets the row
 * and answers in a callback; removing runs through `save` once the question is answered. The rows
 * shown are those of the `business` prop. Changes are handed on as functions that make a new list
 * from the former business.
 */
import { Pencil, Trash2 } from 'lucide-react';
import { memo } from 'react';
import type { Owners } from '@/api/businesses';
import type { OwnerData } from '@/api/businessManagement';
import { askToDelete } from '@/components/dialogs/askFirst';
import { Parts } from '@/components/Parts';
import { Picture } from '@/components/Picture';
import { RoundButton } from '@/components/RoundButton';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { type Loose, textOf } from '@/core/record';
import { useOpenPage } from '@/navigation/hooks';
import { AddOwnerInfoScreen } from '..';
import { withoutRow, withRow } from './rows';
import styles from './rows.module.css';
import { Section } from './Section';
import type { SavedBusiness } from './useSavedBusiness';

/**
 * The form returns other field names than the list uses: `full_name` becomes `name`, `mobile`
 * becomes `phone`. A field left out here would be blank in the row after saving.
 */
const rowOf = ({ id, full_name, email_id, country_code, mobile, photo_thumbnail }: OwnerData): Owners => ({
  id,
  name: full_name,
  email: email_id,
  country_code,
  phone: mobile,
  image_url: photo_thumbnail,
});

/**
 * Country code 49 and phone 123 give “49 - 123”. Without a phone the text is empty, so that a
 * country code doesn't stand there alone.
 */
const phoneOf = ({ country_code, phone }: Owners): string =>
  phone ? `${textOf(country_code)} - ${textOf(phone)}` : '';

/**
 * `memo` skips rendering while the props are the same objects, so a change must arrive as a new
 * `business`; an owner altered in place wouldn't show.
 */
export const OwnerRows = memo(function OwnerRows({ business, cubit, save, keep, reload }: SavedBusiness) {
  const openPage = useOpenPage();
  const { owners } = business;

  /** Opens the form of an owner. Without one, it adds a new one. */
  function open(owner?: Owners): void {
    const known = owners.map(({ id }) => id);
    openPage<OwnerData | null>(<AddOwnerInfoScreen businessId={textOf(business.id)} owner={owner} known={known} />, {
      callback(saved) {
        // The form hands over a record that goes into the list as it is, without a request from
        // here. Null asks for a fresh load, and undefined leaves the list alone.
        if (saved) keep((before) => ({ owners: withRow(before.owners, rowOf(saved)) }));
        else if (saved === null) void reload();
      },
    });
  }
  // The request needs the id and the place, but the list is then filtered by id, which still fits
  // if rows have moved since the question was asked.
  const remove = (id: Loose, index: number) =>
    askToDelete(label('app_str_delete_owner_confirmation_msg', 'Do you want to remove this owner?'), () =>
      save(cubit.deleteOwner(id, index), (_, before) => ({ owners: withoutRow(before.owners, id) })),
    );

  return (
    <Section
      title={label('app_str_title_owner_profile', 'Owners')}
      info={label('app_str_info_owner_info', 'The people behind the business')}
      button={{ text: label('app_str_add_new', 'Add new'), run: () => open() }}
    >
      <Parts items={owners}>
        {(shown) => (
          <ul className={styles.rows}>
            {shown.map((owner, index) => (
              <li key={textOf(owner.id)}>
                <Picture className={styles.photo} src={textOf(owner.image_url)} fallback={AssetPath.dummy_profile} />
                <div className={styles.owner}>
                  <b>{textOf(owner.name)}</b>
                  <span>{textOf(owner.email)}</span>
                  <span>{phoneOf(owner)}</span>
                </div>
                <RoundButton
                  icon={<Pencil />}
                  name={`${label('app_str_edit', 'Edit')}: ${textOf(owner.name)}`}
                  onClick={() => open(owner)}
                />
                <RoundButton
                  icon={<Trash2 />}
                  name={`${label('app_str_delete', 'Delete')}: ${textOf(owner.name)}`}
                  onClick={() => remove(owner.id, index)}
                />
              </li>
            ))}
          </ul>
        )}
      </Parts>
    </Section>
  );
});
