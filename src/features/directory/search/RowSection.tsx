import type { ComponentProps } from 'react';
import { Section } from '@/components/Section';
import styles from './RowSection.module.css';

/** A section whose contents reach the edges of the page. */
export const RowSection = (props: ComponentProps<typeof Section>) => <Section {...props} className={styles.section} />;
