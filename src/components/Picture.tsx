import { type CSSProperties, useState } from 'react';
import { AssetPath } from '@/core/AssetPath';
import { useBackOnline } from './useBackOnline';

/** An empty picture: without one the browser goes on showing its mark for a broken one. */
const EMPTY = 'data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7';

interface PictureProps {
  src: string;
  /** Shown when the picture can't be loaded: the logo in pale colours, unless something fits better. */
  fallback?: string;
  alt?: string;
  className?: string;
  style?: CSSProperties;
  onLoad?: () => void;
}

/** A picture from the network, loaded when it comes near the screen. */
export function Picture({ src, fallback = AssetPath.app_logo_pale, alt = '', className, style, onLoad }: PictureProps) {
  const [broken, setBroken] = useState<string[]>([]);
  // What failed for want of a connection isn't broken.
  useBackOnline(broken.length > 0, () => setBroken([]));
  const source = [src, fallback].find((one) => one && !broken.includes(one));
  return (
    <img
      className={className}
      style={style}
      src={source ?? EMPTY}
      alt={alt}
      loading="lazy"
      decoding="async"
      data-awaited=""
      onLoad={({ currentTarget }) => {
        currentTarget.removeAttribute('data-awaited');
        onLoad?.();
      }}
      onError={() => source && setBroken([...broken, source])}
    />
  );
}
