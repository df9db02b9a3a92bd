import { type ReactNode, useRef } from 'react';
import type { Images } from '@/api/groups';
import { pickPhoto, pickPhotos } from '@/components/picking/pick';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { starred } from '@/core/starred';
import type { PhotoSource } from '@/platform/photos';
import { PictureBox, PictureStrip, showPictureOptions } from './PictureStrip';
import styles from './settings.module.css';

const MOST_COVERS = 20;

/** A photo just taken keeps all its detail. */
const LOOK = { cameraQuality: 100 };

async function coversFrom(source: PhotoSource): Promise<File[]> {
  if (source === 'gallery') return pickPhotos(LOOK);
  const photo = await pickPhoto(source, LOOK);
  return photo ? [photo] : [];
}

interface CoverFieldsProps<Cover> {
  /** The stored pictures come first, then the new ones. */
  value: readonly (Cover | File)[];
  onChange: (covers: readonly (Cover | File)[]) => void;
}

export function CoverFields<Cover extends Images | File>({ value, onChange }: CoverFieldsProps<Cover>) {
  const latest = useRef(value);
  latest.current = value;

  async function add(source: PhotoSource): Promise<void> {
    const photos = await coversFrom(source);
    const covers = latest.current;
    // A photo from the camera is always added, even to a full list.
    const room = source === 'camera' ? 1 : Math.max(0, MOST_COVERS - covers.length);
    if (photos.length > room) {
      MyApp.showToast(label('app_str_limit_exceed_cover_images', 'you can upload maximum 20 images.'));
    }
    onChange([...covers, ...photos.slice(0, room)]);
  }

  return (
    <section>
      <h2 className={styles.label}>{label('app_str_upload_cover_photo', 'Upload Cover Photo')}</h2>
      <PictureBox
        image={null}
        hint={label('app_str_click_here_to_upload_cover', 'Click here to upload - cover')}
        onChoose={() => showPictureOptions(add)}
      />
      <PictureStrip
        images={value.map((cover) => (cover instanceof File ? cover : cover.url))}
        onRemove={(index) => onChange(value.toSpliced(index, 1))}
      />
    </section>
  );
}

/** The address of a stored picture, or a new one as a file. Empty for none. */
export type Logo = string | File;

export const logoProblem = (logo: Logo) =>
  logo === '' && label('app_str_group_logo_empty', 'Group Logo cannot be blank');

interface LogoFieldProps {
  value: Logo;
  onChange: (logo: File) => void;
  /** Stands below the logo. */
  children?: ReactNode;
}

export function LogoField({ value, onChange, children }: LogoFieldProps) {
  async function choose(source: PhotoSource): Promise<void> {
    const photo = await pickPhoto(source, LOOK);
    if (photo) onChange(photo);
  }
  return (
    <section>
      <h2 className={styles.label}>{starred(label('app_str_upload_group_site_logo', 'Upload Group (Site) logo'))}</h2>
      <PictureBox
        image={value || null}
        hint={label('app_str_upload_logo', 'Click here to upload - logo')}
        onChoose={() => showPictureOptions(choose)}
        problem={logoProblem(value)}
      />
      {children}
    </section>
  );
}
