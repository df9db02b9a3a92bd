import { type CSSProperties, useState } from 'react';
import { AssetPath } from '@/core/AssetPath';
import { useBackOnline } from './useBackOnline';

/** An empty picture, for when nothing else can be shown. Without it, browsers keep their sign for a broken picture. */
const EMPTY = 'data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7';

interface PictureProps {
  src: string;
  /** Shown if the picture can't be loaded. By default, this is the logo in pale colours. */
  fallback?: string;
  alt?: string;
  className?: string;
  style?: CSSProperties;
  onLoad?: () => void;
}

/** A picture from the network, loaded when it comes near the screen. */
export function Picture({ src, fallback = AssetPath.app_logo_pale, alt = '', className, style, onLoad }: PictureProps) {
  const [broken, setBroken] = useState<string[]>([]);
  // Pictures may have failed only for want of a connection, so all are tried again once it is back.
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
