/*
 * Shows pictures as a grid of buttons, each opening its picture on a page of its own. Parts
 * decides how many are shown so far, and these are split into grids of twenty.
 */
import { CloseButton } from '@/components/CloseButton';
import { inGroups } from '@/components/inGroups';
import { Parts } from '@/components/Parts';
import { Picture } from '@/components/Picture';
import { photoOf } from '@/components/pictures/photoOf';
import { Screen } from '@/components/Screen';
import { label } from '@/core/LanguageLabels';
import { useOpenPage } from '@/navigation/hooks';
import { PageTitle } from '@/navigation/PageTitle';
import styles from './ImageGallery.module.css';

/**
 * Also turns a place within a group into a place in the whole list: place 3 of group 2 is 2 * 20 +
 * 3 = 43, counted from 0. The tile's name is made from that and the full number of pictures, not
 * just those shown.
 */
const GROUP = 20;

/** A page with a grid of pictures. */
export const ImageGallery = ({ images, title }: { images: readonly string[]; title: string }) => (
  <Screen title={title}>
    <Parts items={images}>
      {(shown) =>
        inGroups(shown, GROUP).map((group, before) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the groups have no identity but their place
          <div key={before} className={styles.grid}>
            {group.map((image, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the list may hold the same picture twice
              <Tile key={place} image={image} name={photoOf(before * GROUP + place, images.length)} />
            ))}
          </div>
        ))
      }
    </Parts>
  </Screen>
);

function Tile({ image, name }: { image: string; name: string }) {
  const openPage = useOpenPage();
  const open = () => openPage(<FullscreenImageView image={image} />);
  return (
    <button type="button" aria-label={name} onClick={open}>
      <Picture src={image} />
    </button>
  );
}

/** A page with one picture. */
function FullscreenImageView({ image }: { image: string }) {
  // Has its own main element and a hidden title instead of a Screen, so nothing but the close
  // button is seen beside the picture.
  return (
    <main className={styles.fullscreen}>
      <PageTitle className="visually-hidden">{label('app_str_btn_photo', 'Photo')}</PageTitle>
      <Picture src={image} />
      <CloseButton className={styles.close} size={30} />
    </main>
  );
}
