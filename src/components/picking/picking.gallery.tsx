import { useState } from 'react';
import { SocialButton } from '../SocialButton';
import { FilePick } from './FilePick';
import { ImageSelection } from './ImageSelection';

/** Picks a picture, crops it and shows what came of it. */
function PickAndCrop() {
  const [picture, setPicture] = useState('');
  const [selection] = useState(() => new ImageSelection((file) => setPicture(URL.createObjectURL(file))));
  const crop = () => selection.pickedFile && selection.getCroppedImage(selection.pickedFile);
  return (
    <>
      <SocialButton text="Pick a picture" onClick={() => selection.pickImage()} />
      {picture && <img src={picture} alt="" />}
      {picture && <SocialButton text="Crop it" onClick={crop} />}
    </>
  );
}

function PickDocument() {
  const [name, setName] = useState('');
  const [pick] = useState(() => new FilePick(setName));
  return <SocialButton text={name || 'Pick a document'} onClick={() => pick.pickDocument()} />;
}

export const gallery = { ImageSelection: () => <PickAndCrop />, FilePick: () => <PickDocument /> };
