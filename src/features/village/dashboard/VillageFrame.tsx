import { X } from 'lucide-react';
import type { CSSProperties, ReactNode } from 'react';
import { AppBar } from '@/components/AppBar';
import { AppColors, css } from '@/core/AppColors';
import { label } from '@/core/LanguageLabels';
import { useStack } from '@/navigation/hooks';
import styles from './VillageFrame.module.css';

/** The bar of the village's pages, with the Exit button. */
export function VillageBar({ actions }: { actions?: ReactNode }) {
  const stack = useStack();
  return (
    <AppBar
      title={label('app_str_my_village', 'My Village')}
      start={
        <button
          type="button"
          className={styles.exit}
          style={{ backgroundColor: css(AppColors.brown) }}
          onClick={() => stack.back()}
        >
          <X size={18} aria-hidden="true" />
          {label('app_str_exit', 'Exit')}
        </button>
      }
      end={actions}
    />
  );
}

const colours = {
  '--village': css(AppColors.primary_village_back),
  '--village-accent': css(AppColors.village_text_color),
} as CSSProperties;

/** Draws all that stands inside in the village's colours, shared components too. */
export const VillageColours = ({ children }: { children: ReactNode }) => (
  <div className={styles.village} style={colours}>
    {children}
  </div>
);
