/*
 * Follows the states of the cubit it is given, and swaps the spinner for the Retry button while
 * the start is stalled. The button calls `onRetry`, by which `beginStart` asks the back end again
 * with the same cubit.
 */
import { SocialButton } from '@/components/SocialButton';
import { Spinner } from '@/components/Spinner';
import { AssetPath } from '@/core/AssetPath';
import { useCubit } from '@/core/Cubit';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { useOnTop } from '@/navigation/hooks';
import type { SplashCubit, SplashState } from './SplashCubit';
import styles from './SplashScreen.module.css';

/** The flavour's picture, shown while the app starts. If the start has stalled, it has a Retry button for `onRetry`. */
export function SplashScreen({ cubit, onRetry }: { cubit: SplashCubit; onRetry: () => void }) {
  // A stalled start also opens a dialog with its own Retry. While something lies above, neither
  // button nor spinner is drawn.
  const isUncovered = useOnTop();
  const [, state] = useCubit<SplashState, SplashCubit>(() => cubit);
  return (
    <div className={styles.splash}>
      <img src={AssetPath.kaka_image} alt={globals.app_name} />
      {isUncovered &&
        (state.name === 'StalledState' ? (
          <div className={styles.retry}>
            <SocialButton text={label('app_str_retry', 'Retry')} onClick={onRetry} />
          </div>
        ) : (
          <div className={styles.waiting}>
            <Spinner />
          </div>
        ))}
    </div>
  );
}
