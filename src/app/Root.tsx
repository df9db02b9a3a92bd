import { useEffect } from 'react';
import { overlays } from '@/core/MyApp';
import { useObservable } from '@/core/observable';
import { rootStack } from '@/navigation/PageStack';
import { StackView } from '@/navigation/StackView';
import { LoadingIndicator } from './LoadingIndicator';
import { MessageView } from './MessageView';
import { pressBack } from './pressBack';
import { SpokenText } from './SpokenText';

/** Everything on the screen: the pages, above them the loading indicator, and the current message. */
export function Root() {
  const loading = useObservable(overlays).length > 0;
  useEffect(() => {
    if (!loading) return;
    // While the page is covered, Escape goes back instead of the arrow in its bar.
    const listener = ({ key }: KeyboardEvent) => key === 'Escape' && pressBack();
    document.addEventListener('keydown', listener);
    return () => document.removeEventListener('keydown', listener);
  }, [loading]);
  return (
    <>
      <div inert={loading}>
        <StackView stack={rootStack} />
      </div>
      {loading && <LoadingIndicator />}
      <MessageView />
      <SpokenText />
    </>
  );
}
