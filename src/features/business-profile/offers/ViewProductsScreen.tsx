/*
 * Loads one product or one service by its id and shows its pictures, name, cost and description.
 * Both kinds of reply are brought to one shape, the record's own fields plus an `images` list, so
 * that `Offer` draws either without being told which it got. A tap on the carousel opens a gallery
 * of the same pictures as a separate page.
 */
import { useState } from 'react';
import type { ProductData, ServiceData } from '@/api/businessManagement';
import { LoadedPage } from '@/components/LoadedPage';
import { CarouselImageList } from '@/components/pictures/CarouselImageList';
import { addresses } from '@/components/pictures/showPictures';
import { Bar, CustomShimmer } from '@/components/placeholders/CustomShimmer';
import { ExtendedViewShimmer } from '@/components/placeholders/placeholders';
import { Screen } from '@/components/Screen';
import { Section } from '@/components/Section';
import { useLoad } from '@/components/useLoad';
import { orFail } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { textOf } from '@/core/record';
import { BusinessCubit } from '@/features/business-management/shared';
import { useOpenPage } from '@/navigation/hooks';
import { ImageGallery } from './ImageGallery';
import styles from './offers.module.css';

interface ViewProductsScreenProps {
  title: string;
  itemId: string;
  /** True for a product, false for a service. */
  isProduct: boolean;
}

/** The page of one product or service. */
export function ViewProductsScreen({ title, itemId, isProduct }: ViewProductsScreenProps) {
  // The function makes the cubit once for the life of the component. With `new BusinessCubit()` as
  // the argument, another would be built at each render.
  const [cubit] = useState(() => new BusinessCubit());
  const page = useLoad([itemId, isProduct], async () => {
    if (isProduct) {
      const { data } = orFail(await cubit.getProductDetails(itemId)).model;
      return { ...data, images: picturesOfProduct(data) };
    }
    const { data } = orFail(await cubit.getServiceDetails(itemId)).model;
    // `??` turns to the default image only if the logo is null or undefined; an empty text would
    // not count as missing.
    return { ...data, images: addresses([data.original_logo ?? data.default_image]) };
  });
  return (
    <Screen title={title}>
      <LoadedPage page={page} placeholder={<LoadOffer />}>
        {(offer) => <Offer {...offer} />}
      </LoadedPage>
    </Screen>
  );
}

const LoadOffer = () => (
  <>
    <CustomShimmer padding="0 10%">
      <Bar height={290} />
    </CustomShimmer>
    <ExtendedViewShimmer hasCover />
  </>
);

/**
 * The length is checked after `addresses`, not on `product_images`, so rows that yield no address
 * lead to the thumbnail too.
 */
function picturesOfProduct({ product_images, logo_thumbnail }: ProductData): string[] {
  const images = addresses(product_images.map(({ image_original }) => image_original));
  return images.length > 0 ? images : addresses([logo_thumbnail]);
}

interface OfferProps extends Pick<ProductData | ServiceData, 'name' | 'cost' | 'descriptions'> {
  images: string[];
}

/**
 * A part is left out only if its text is empty, so a cost of 0 still reads "₹ 0".
 */
function Offer({ images, name, cost, descriptions }: OfferProps) {
  const openPage = useOpenPage();
  const gallery = <ImageGallery images={images} title={textOf(name)} />;
  return (
    <>
      <CarouselImageList hasEnds images={images} onOpen={() => openPage(gallery)} />
      <div className={styles.offer}>
        <h2>{textOf(name)}</h2>
        {textOf(cost) !== '' && <p className={styles.cost}>₹ {textOf(cost)}</p>}
      </div>
      {textOf(descriptions) !== '' && (
        <Section title={label('app_str_description', 'Description')}>
          <p className={styles.description}>{textOf(descriptions)}</p>
        </Section>
      )}
    </>
  );
}
