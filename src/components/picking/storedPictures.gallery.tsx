import { useState } from 'react';
import { act, MyApp } from '@/core/MyApp';
import { choosePhotos } from '@/platform/photos';
import { pictureUrl } from '../../../backend/pictures';
import { PillButton } from '../PillButton';
import { PictureStrip } from '../pictures/PictureStrip';
import { SocialButton } from '../SocialButton';
import { MissingPictures } from './MissingPictures';
import { useStoredPictures } from './useStoredPictures';

const stored = [
  pictureUrl(location.origin, 'view', 'Lake'),
  `${location.origin}/files/nothing.svg`,
  pictureUrl(location.origin, 'view', 'Hills'),
];

function Form() {
  const [pictures, setPictures] = useState<(string | File)[]>(stored);
  const copies = useStoredPictures(pictures);
  const add = async () => {
    const photos = await choosePhotos({ longestSide: 1800 });
    setPictures((before) => [...before, ...photos]);
  };
  const save = () =>
    act(async () => {
      const files = await copies.files();
      MyApp.showSnackBar(files.map(({ name, size }) => `${name} (${Math.ceil(size / 1000)} kB)`).join(', '));
    });
  return (
    <div style={{ padding: 16 }}>
      <PictureStrip images={pictures} onRemove={(index) => setPictures(pictures.toSpliced(index, 1))} />
      <MissingPictures pictures={copies} />
      <PillButton onClick={add}>Add photos</PillButton>
      <SocialButton text="Save" onClick={save} />
    </div>
  );
}

export const gallery = { 'useStoredPictures, MissingPictures': () => <Form /> };
