import { ArrowRight } from 'lucide-react';
import { AssetPath } from '@/core/AssetPath';
import styles from './setup.module.css';

export const Heading = ({ text }: { text: string }) => (
  <h2 className={styles.heading}>
    {text}
    <ArrowRight size={20} aria-hidden="true" />
  </h2>
);

export const Info = ({ text }: { text: string }) => (
  <p className={styles.info}>
    <img src={AssetPath.help_icon} alt="" width={25} height={25} />
    {text}
  </p>
);
