import { useLayoutEffect, useState } from 'react';

/** A picture on the network by its address, or one that the member has just picked. */
export type PictureSource = string | Blob;

export function usePictureAddress(source: PictureSource): string {
  const [address, setAddress] = useState('');
  useLayoutEffect(() => {
    if (typeof source === 'string') return;
    const own = URL.createObjectURL(source);
    setAddress(own);
    return () => URL.revokeObjectURL(own);
  }, [source]);
  return typeof source === 'string' ? source : address;
}
