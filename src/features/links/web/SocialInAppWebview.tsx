import { Screen } from '@/components/Screen';
import { useClose } from '@/navigation/hooks';
import { WebPage } from './WebPage';

interface SocialInAppWebviewProps {
  url: string;
  title: string;
  /** Whether a back press closes the page at once. Otherwise it first leads back through the pages visited. */
  closeOnBack: boolean;
}

/** A web page inside the app, under a title of its own. */
export function SocialInAppWebview({ url, title, closeOnBack }: SocialInAppWebviewProps) {
  const close = useClose();
  return (
    <Screen title={title} fills>
      <WebPage url={url} title={title} onFirstPage={closeOnBack ? undefined : () => close()} />
    </Screen>
  );
}
