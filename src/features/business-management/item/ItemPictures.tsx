import { Plus, X } from 'lucide-react';
import { pickPhoto, pickPhotos } from '@/components/picking/pick';
import { photoOf } from '@/components/pictures/photoOf';
import { EditBusinessImages } from '@/components/pictures/tiles';
import { SidewaysRow } from '@/components/SidewaysRow';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import styles from './item.module.css';
import type { Item } from './kinds';

interface ItemPicturesProps {
  value: Item['pictures'];
  onChange: (pictures: Item['pictures']) => void;
  most: number;
}

/** The pictures of a product or service. Only new ones can be removed: the back end can't delete single ones. */
export function ItemPictures({ value, onChange, most }: ItemPicturesProps) {
  const warn = () => MyApp.showSnackBar(label('app_str_upload_product_image_warning', 'At most 5 pictures'));

  async function add(): Promise<void> {
    if (value.length >= most) return warn();
    const picked = most === 1 ? await pickPhoto() : await pickPhotos();
    const pictures = value.concat(picked ?? []);
    if (pictures.length === value.length) return;
    onChange(pictures.slice(0, most));
    if (pictures.length > most) warn();
  }

  const canAdd = most > 1 || value.length === 0;
  return (
    <SidewaysRow className={styles.pictures} count={value.length + Number(canAdd)}>
      {canAdd && (
        <button
          type="button"
          className={styles.add}
          aria-label={label('app_str_choose_picture', 'Choose a picture')}
          onClick={add}
        >
          <Plus size={32} />
        </button>
      )}
      {value.map((picture, index) => {
        const removal = picture instanceof File && {
          icon: <X />,
          name: `${label('app_str_remove', 'Remove')}: ${photoOf(index, value.length)}`,
          onClick: () => onChange(value.toSpliced(index, 1)),
        };
        // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may be there twice
        return <EditBusinessImages key={index} image={picture} {...removal} />;
      })}
    </SidewaysRow>
  );
}
