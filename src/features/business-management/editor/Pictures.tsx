/*
 * Shows the logo and the pictures of a business, and changes them on the server at once. A new
 * logo and new pictures take the same way: pick, start the request, then hand that one promise to
 * `upload`, which passes it both to `sendOn` and to `save`. What changes is then read from the
 * reply. Deleting a picture asks first and only takes its row out of the list.
 */
import { Pencil, X } from 'lucide-react';
import { memo } from 'react';
import type { BusinessDataList } from '@/api/businesses';
import { askToDelete } from '@/components/dialogs/askFirst';
import { pickPhoto, pickPhotos } from '@/components/picking/pick';
import { sendOn } from '@/components/picking/sendOn';
import { photoOf } from '@/components/pictures/photoOf';
import { EditBusinessImages } from '@/components/pictures/tiles';
import { SidewaysRow } from '@/components/SidewaysRow';
import { orFail } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { type Loose, textOf } from '@/core/record';
import { withoutRow } from './rows';
import styles from './rows.module.css';
import { Section } from './Section';
import type { SavedBusiness } from './useSavedBusiness';

/**
 * The texts for the member name this number, too, so they must change along with it.
 */
const MOST_PICTURES = 9;

/** Returns what changes when a logo or pictures have been uploaded. */
const picturesOf = ({ model }: { model: { data: BusinessDataList } }) => {
  // Both kinds of upload answer with the whole business. Only these three fields are taken over,
  // so an upload doesn't touch the rest of what the editor holds.
  const { business_logo, business_logo_original, business_images } = model.data;
  return { business_logo, business_logo_original, business_images };
};

/** Uploads a logo or pictures. */
const upload = (
  save: SavedBusiness['save'],
  request: ReturnType<SavedBusiness['cubit']['saveBusinessLogo']>,
): Promise<void> =>
  sendOn(
    request.then(orFail),
    () => save(request, picturesOf, { backCancels: true }),
    label('app_str_business_pictures_unsent', 'The pictures of your business haven’t arrived. Please add them again.'),
  );

export const Logo = memo(function Logo({ business, cubit, save }: SavedBusiness) {
  async function change(): Promise<void> {
    const logo = await pickPhoto();
    // Without a chosen photo nothing is sent. The request is already under way when `upload` gets
    // it, and its promise is used twice there, so the logo still goes out only once.
    if (logo) await upload(save, cubit.saveBusinessLogo(logo, business.id));
  }
  const title = label('app_str_edit_business_upload_business_logo', 'Logo');
  return (
    <Section title={title} info={label('app_str_info_business_logo', 'A square picture looks best')}>
      <div className={styles.pictures}>
        <EditBusinessImages
          image={textOf(business.business_logo)}
          icon={<Pencil />}
          name={`${label('app_str_edit', 'Edit')}: ${title}`}
          onClick={change}
        />
      </div>
    </Section>
  );
});

export const Pictures = memo(function Pictures({ business, cubit, save }: SavedBusiness) {
  const images = business.business_images;
  const most = label('app_str_info_business_upload', 'At most 9 pictures');

  function hasRoomFor(count: number): boolean {
    // With 7 pictures, 2 more make 9 and fit; 3 more make 10, and the member is told the limit.
    const hasRoom = images.length + count <= MOST_PICTURES;
    if (!hasRoom) MyApp.showSnackBar(most);
    return hasRoom;
  }
  async function add(): Promise<void> {
    // With 9 pictures there the picker needn't open at all. How many are chosen is known only
    // later, so the picker gets the same check for the real number.
    if (!hasRoomFor(1)) return;
    const photos = await pickPhotos(undefined, hasRoomFor);
    // An empty choice ends here without a request. The present pictures go along with the new
    // ones.
    if (photos.length > 0) await upload(save, cubit.saveBusinessImages(photos, business.id, images));
  }
  // The reply isn't needed here, as the id says which row goes. After an upload it is, since new
  // pictures get their ids from the server.
  const remove = (place: number, id: Loose) =>
    save(cubit.deleteBusinessImages(place, id, business.id), (_, before) => ({
      business_images: withoutRow(before.business_images, id),
    }));

  return (
    <Section
      title={label('app_str_upload_images', 'Pictures')}
      info={most}
      button={{ text: label('app_str_browse', 'Browse'), run: add }}
    >
      {/* The row is there without pictures, too, so that the first one scrolls into view as the others do. */}
      <SidewaysRow className={styles.pictures} count={images.length}>
        {images.map(({ id, image_name }, index) => (
          <EditBusinessImages
            key={textOf(id)}
            image={textOf(image_name)}
            icon={<X />}
            name={`${label('app_str_delete', 'Delete')}: ${photoOf(index, images.length)}`}
            onClick={() =>
              askToDelete(label('app_str_delete_business_image_confirmation_msg', 'Do you want to delete this?'), () =>
                remove(index, id),
              )
            }
          />
        ))}
      </SidewaysRow>
    </Section>
  );
});
