import { LoadingIndicator } from '@/components/LoadingIndicator';
import { loadingCount } from '@/core/MyApp';
import { useObservable } from '@/core/observable';
import { rootStack } from '@/navigation/PageStack';
import { StackView } from '@/navigation/StackView';
import { MessageView } from './MessageView';

/** Everything on screen: the root stack, and above it the overlay and the message that any screen may ask for. */
export function Root() {
  const loading = useObservable(loadingCount) > 0;
  return (
    <>
      <div inert={loading}>
        <StackView stack={rootStack} />
      </div>
      {loading && <LoadingIndicator />}
      <MessageView />
    </>
  );
}
