import { AssetPath } from '@/core/AssetPath';
import { Picture } from './Picture';
import styles from './Portrait.module.css';

interface PortraitProps {
  src: string;
  size?: number;
  className?: string;
}

/** Somebody's photo in a row or a tile, or a drawing in its place. */
export const Portrait = ({ src, size = 50, className = '' }: PortraitProps) => (
  <Picture
    src={src}
    fallback={AssetPath.dummy_profile}
    className={`${styles.portrait} ${className}`}
    style={{ width: size, height: size }}
  />
);
