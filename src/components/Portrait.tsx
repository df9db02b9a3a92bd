import { AssetPath } from '@/core/AssetPath';
import { Picture } from './Picture';
import styles from './Portrait.module.css';

interface PortraitProps {
  src: string;
  size?: number;
  className?: string;
}

/** A round photo of a person, or a drawing if there is none. */
export const Portrait = ({ src, size = 50, className = '' }: PortraitProps) => (
  <Picture
    src={src}
    fallback={AssetPath.dummy_profile}
    className={`${styles.portrait} ${className}`}
    style={{ width: size, height: size }}
  />
);
