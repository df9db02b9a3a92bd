/*
 * Shows the products or the services of a business as a sideways row of pictures, with ways to
 * add, edit and delete. `kind` picks the texts, the list and the request, and the rest is shared.
 * Adding and editing go through a form on a page of its own, which answers in a callback, while a
 * deletion runs through `save` once the question is answered. Both compute the new list from the
 * `before` they are handed, not from the rendered `offers`.
 */
import { memo } from 'react';
import type { Products } from '@/api/businesses';
import type { ProductData, ServiceData } from '@/api/businessManagement';
import type { CommonResponse } from '@/api/operation';
import { askToDelete } from '@/components/dialogs/askFirst';
import { EditOrDeleteImages } from '@/components/pictures/tiles';
import { SidewaysRow } from '@/components/SidewaysRow';
import { label } from '@/core/LanguageLabels';
import { type Loose, textOf } from '@/core/record';
import type { ErrorState } from '@/core/states';
import { useOpenPage } from '@/navigation/hooks';
import { AddEditProductOrServiceScreen } from '..';
import { withoutRow, withRow } from './rows';
import styles from './rows.module.css';
import { Section } from './Section';
import type { SavedBusiness } from './useSavedBusiness';

type Saved = ProductData | ServiceData;
type Removed = { model: CommonResponse; index: number };

/**
 * A record counts as a product if it has the key `product_images`, even with an empty list.
 * Without a first picture, or if that has no original, the logo thumbnail stands in.
 */
const pictureOf = (saved: Saved) =>
  'product_images' in saved ? (saved.product_images[0]?.image_original ?? saved.logo_thumbnail) : saved.thumb_logo;

const rowOf = (saved: Saved): Products => ({ id: saved.id, name: saved.name, image_url: pictureOf(saved) });

/**
 * These are functions so that `label` is read at each rendering, not once when the module loads.
 */
const texts = {
  products: () => ({
    title: label('app_str_business_detail_products', 'Products'),
    info: label('app_str_info_product_info', 'What customers can buy from you'),
  }),
  services: () => ({
    title: label('app_str_services', 'Services'),
    info: label('app_str_info_service_info', 'What you do for customers'),
  }),
};

/** The products or the services of the business. */
export const Offers = memo(function Offers({
  kind,
  business,
  cubit,
  save,
  keep,
  reload,
}: SavedBusiness & { kind: keyof typeof texts }) {
  const openPage = useOpenPage();
  const isProduct = kind === 'products';
  const offers = business[kind];

  /** Opens the form of a product or service. Without an id, it adds a new one. */
  function open(id?: Loose): void {
    openPage<Saved | null>(
      <AddEditProductOrServiceScreen
        businessId={textOf(business.id)}
        isProduct={isProduct}
        itemId={textOf(id)}
        known={offers.map((offer) => offer.id)}
      />,
      {
        // There are three outcomes: a saved record goes into the list without a new request, null
        // loads the business again, and undefined changes nothing.
        callback(saved) {
          if (saved) keep((before) => ({ [kind]: withRow(before[kind], rowOf(saved)) }));
          else if (saved === null) void reload();
        },
      },
    );
  }
  // `index` is the place at the time of rendering. The request takes both, but the row is taken
  // out by `id`, so a list that has shifted in the meantime doesn't lose the wrong one.
  const remove = (id: Loose, index: number) =>
    askToDelete(label('app_str_delete_business_image_confirmation_msg', 'Do you want to delete this?'), () => {
      const request: Promise<Removed | ErrorState> = isProduct
        ? cubit.removeProduct(index, id)
        : cubit.removeService(index, id);
      return save(request, (_, before) => ({ [kind]: withoutRow(before[kind], id) }));
    });

  return (
    <Section {...texts[kind]()} button={{ text: label('app_str_add_new', 'Add new'), run: () => open() }}>
      {offers.length > 0 && (
        <SidewaysRow className={styles.pictures}>
          {offers.map(({ id, name, image_url }, index) => (
            <EditOrDeleteImages
              key={textOf(id)}
              image={textOf(image_url)}
              caption={textOf(name)}
              onEdit={() => open(id)}
              onDelete={() => remove(id, index)}
            />
          ))}
        </SidewaysRow>
      )}
    </Section>
  );
});
