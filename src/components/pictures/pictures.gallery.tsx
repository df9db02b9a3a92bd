/*
 * Maps names to functions that draw examples of the picture components, so an example is built
 * only when its function is called. The examples share a few addresses under the page's own origin
 * and include the edge cases: an empty list, a single picture, a long list and a picture that
 * can't be loaded.
 */
import { Pencil, Trash2 } from 'lucide-react';
import type { ReactNode } from 'react';
import { pictureUrl } from '../../../backend/pictures';
import { SocialButton } from '../SocialButton';
import { CarouselImageList } from './CarouselImageList';
import { GetCarouselView } from './GetCarouselView';
import { showPictures } from './showPictures';
import { EditBusinessImages, EditOrDeleteImages, RoundNetworkImage } from './tiles';

/**
 * The long carousel picks from these by `at % 7`, so that number must follow the length of this
 * list.
 */
const views = ['Lake', 'Harbour', 'Hills', 'Market', 'River ground', 'Old town', 'Evening'].map((name) =>
  pictureUrl(location.origin, 'view', name),
);
const shops = ['Patel Handlooms', 'Nair Bakery'].map((name) => pictureUrl(location.origin, 'shop', name));
const portrait = pictureUrl(location.origin, 'person', 'Asha Patel');
const missing = `${location.origin}/files/nothing.svg`;
const row = { display: 'flex', flexWrap: 'wrap', alignItems: 'start', gap: 8 } as const;
const nothing = () => {};

export const gallery: Record<string, () => ReactNode> = {
  // Five pictures get a dot each. The 200 of the next example pass the limit of 50, so a number
  // replaces the dots.
  CarouselImageList: () => <CarouselImageList images={[...views.slice(0, 4), portrait]} />,
  'CarouselImageList, 200': () => <CarouselImageList images={Array.from({ length: 200 }, (_, at) => views[at % 7]!)} />,
  'CarouselImageList, one picture': () => <CarouselImageList images={shops.slice(0, 1)} />,
  'CarouselImageList, none': () => <CarouselImageList images={[]} />,
  GetCarouselView: () => (
    <GetCarouselView business={{ business_images: [...shops, portrait].map((image_name) => ({ image_name })) }} />
  ),
  'GetCarouselView, only a logo': () => <GetCarouselView business={{ business_logo_original: shops[0]! }} />,
  // The first button opens a viewer without counter or save button. The second starts at index 0
  // by default, with the broken picture one swipe away, between two others.
  Viewer: () => (
    <>
      <SocialButton
        text="One picture, not to be saved"
        onClick={() => showPictures([portrait], 0, { canSave: false })}
      />
      <SocialButton text="The second can't be loaded" onClick={() => showPictures([views[0]!, missing, views[1]!])} />
    </>
  ),
  'EditBusinessImages, EditOrDeleteImages': () => (
    <div style={row}>
      <EditBusinessImages image={portrait} icon={<Pencil />} name="Change the logo" onClick={nothing} />
      <EditBusinessImages image={shops[0]!} icon={<Trash2 />} name="Delete the photo" onClick={nothing} />
      <EditOrDeleteImages image={shops[1]!} caption="Cardamom buns, fresh daily" onEdit={nothing} onDelete={nothing} />
      <EditOrDeleteImages image={missing} caption="Broken" onEdit={nothing} onDelete={nothing} />
    </div>
  ),
  // The address serves as the key, so the three must differ.
  RoundNetworkImage: () => (
    <div style={{ ...row, padding: 16 }}>
      {[portrait, shops[0]!, missing].map((image) => (
        <RoundNetworkImage key={image} image={image} />
      ))}
    </div>
  ),
};
