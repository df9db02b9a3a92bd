import { orFail } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { type Loose, textOf } from '@/core/record';
import type { BusinessCubit } from '../BusinessCubit';

/** A product or a service as its form holds it. */
export interface Item {
  name: string;
  cost: string;
  description: string;
  /** Stored pictures by their addresses, and new ones as files. */
  pictures: readonly (string | File)[];
}
export const newItem: Item = { name: '', cost: '', description: '', pictures: [] };

interface Sent extends Omit<Item, 'pictures'> {
  business_id: string;
  id: string;
  before: readonly Loose[];
}

const textsOf = ({ name, cost, descriptions }: Record<'name' | 'cost' | 'descriptions', Loose>) => ({
  name: textOf(name),
  cost: textOf(cost),
  description: textOf(descriptions),
});

export const product = {
  mostPictures: 5,
  texts: () => ({
    title: label('app_str_edit_business_add_product', 'Product'),
    name: label('app_str_add_product_product_name', 'Product name'),
    noName: label('app_str_empty_product_name_error', 'Please enter the product’s name'),
    pictures: label('app_str_add_product_product_image', 'Product pictures'),
    cost: label('app_str_info_product_example', 'For example 250, or 250 a metre'),
  }),
  async load(cubit: BusinessCubit, id: string): Promise<Item> {
    const { data } = orFail(await cubit.getProductDetails(id)).model;
    const pictures = data.product_images.map(({ image_original }) => textOf(image_original)).filter(Boolean);
    return { ...textsOf(data), pictures };
  },
  async save(cubit: BusinessCubit, sent: Sent, product_images: File[]) {
    const outcome =
      product_images.length > 0 ? cubit.addProduct({ ...sent, product_images }) : cubit.addProductWithoutImage(sent);
    return orFail(await outcome).model;
  },
};

export const service = {
  mostPictures: 1,
  texts: () => ({
    title: label('app_str_edit_business_add_service', 'Service'),
    name: label('app_str_add_service_service_name', 'Service name'),
    noName: label('app_str_empty_service_name_error', 'Please enter the service’s name'),
    pictures: label('app_str_add_service_service_image', 'Service picture'),
    cost: label('app_str_info_service_example', 'For example 250, or 250 an hour'),
  }),
  /** Leaves out the stored picture. The form doesn't show it, but offers to replace it. */
  async load(cubit: BusinessCubit, id: string): Promise<Item> {
    return { ...textsOf(orFail(await cubit.getServiceDetails(id)).model.data), pictures: [] };
  },
  async save(cubit: BusinessCubit, sent: Sent, [logo]: File[]) {
    const outcome = logo ? cubit.addService({ ...sent, logo }) : cubit.addServiceWithoutImage(sent);
    return orFail(await outcome).model;
  },
};

export type ItemKind = typeof product | typeof service;
