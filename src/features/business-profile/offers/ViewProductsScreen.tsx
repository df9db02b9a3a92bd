import { useState } from 'react';
import type { ProductData, ServiceData } from '@/api/businessManagement';
import { LoadedPage } from '@/components/LoadedPage';
import { CarouselImageList } from '@/components/pictures/CarouselImageList';
import { ImageGallery } from '@/components/pictures/ImageGallery';
import { addresses } from '@/components/pictures/showPictures';
import { ExtendedViewShimmer } from '@/components/placeholders/placeholders';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { orFail } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { textOf } from '@/core/record';
import { BusinessCubit } from '@/features/business-management/shared';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import styles from './offers.module.css';

interface ViewProductsScreenProps {
  title: string;
  itemId: string;
  /** Otherwise it is a service. */
  isProduct: boolean;
}

/** The page of one product or service. */
export function ViewProductsScreen({ title, itemId, isProduct }: ViewProductsScreenProps) {
  const [cubit] = useState(() => new BusinessCubit());
  const page = useLoad([itemId, isProduct], async () => {
    if (isProduct) {
      const { data } = orFail(await cubit.getProductDetails(itemId)).model;
      return { ...data, images: picturesOfProduct(data) };
    }
    const { data } = orFail(await cubit.getServiceDetails(itemId)).model;
    return { ...data, images: addresses([data.original_logo ?? data.default_image]) };
  });
  return (
    <Screen title={title}>
      <LoadedPage page={page} placeholder={<ExtendedViewShimmer />}>
        {(offer) => <Offer {...offer} />}
      </LoadedPage>
    </Screen>
  );
}

function picturesOfProduct({ product_images, logo_thumbnail }: ProductData): string[] {
  const images = addresses(product_images.map(({ image_original }) => image_original));
  return images.length > 0 ? images : addresses([logo_thumbnail]);
}

interface OfferProps extends Pick<ProductData | ServiceData, 'name' | 'cost' | 'descriptions'> {
  images: string[];
}

function Offer({ images, name, cost, descriptions }: OfferProps) {
  const stack = useStack();
  const gallery = <ImageGallery images={images} title={textOf(name)} />;
  return (
    <>
      <CarouselImageList hasEnds images={images} onOpen={() => RouteGenerator.newPageWithouName(stack, gallery)} />
      <div className={styles.offer}>
        <h2>{textOf(name)}</h2>
        {textOf(cost) !== '' && <p className={styles.cost}>₹ {textOf(cost)}</p>}
        {textOf(descriptions) !== '' && (
          <section>
            <h3>{label('app_str_description', 'Description')}</h3>
            <p>{textOf(descriptions)}</p>
          </section>
        )}
      </div>
    </>
  );
}
