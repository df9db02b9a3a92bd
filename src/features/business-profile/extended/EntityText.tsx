import { HtmlText } from '@/components/html/HtmlText';
import { isWebAddress } from '@/core/webAddress';
import { SocialInAppWebview } from '@/features/links';
import { useOpenPage } from '@/navigation/hooks';
import { openOutside } from '@/platform/links';
import styles from './sections.module.css';

/** A text about the entity. Web pages that it links to open inside the app, under the entity's name. */
export function EntityText({ html, name }: { html: string; name: string }) {
  const openPage = useOpenPage();
  async function open(address: string): Promise<void> {
    if (!isWebAddress(address) && (await openOutside(address))) return;
    openPage(<SocialInAppWebview url={address} title={name} closeOnBack={false} />);
  }
  return <HtmlText className={styles.text} html={html} onLink={open} />;
}
