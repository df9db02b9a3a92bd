import { Share2 } from 'lucide-react';
import type { BusinessDataList } from '@/api/businesses';
import { IconButton } from '@/components/IconButton';
import { LoadedPage } from '@/components/LoadedPage';
import { ExtendedViewShimmer } from '@/components/placeholders/placeholders';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { generateDynamicLinks } from '@/core/dynamicLinks';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { act } from '@/core/MyApp';
import { textOf } from '@/core/record';
import { ShareData } from '@/core/ShareData';
import { Strings } from '@/core/Strings';
import { Sections } from '../Section';
import { EntityHeader } from './EntityHeader';
import { loadEntity } from './entity';
import { FirstSections } from './FirstSections';
import { FurtherSections } from './FurtherSections';
import styles from './sections.module.css';

interface MainExtendedViewScreenProps {
  /** The entity's id, or its slug where a link names it. */
  entityId: string;
  isDeepLink: boolean;
}

/** The page of a place, a person, or a business that is shown as they are. */
export function MainExtendedViewScreen({ entityId, isDeepLink }: MainExtendedViewScreenProps) {
  const page = useLoad([entityId, isDeepLink], () => loadEntity(entityId, isDeepLink));
  return (
    <Screen title={page.data?.name ?? ''} actions={page.data && <ShareButton record={page.data.record} />}>
      <LoadedPage page={page} placeholder={<ExtendedViewShimmer />}>
        {(entity) => (
          <div className={styles.page}>
            <EntityHeader record={entity.record} />
            <Sections>
              <FirstSections entity={entity} />
              <FurtherSections entity={entity} />
            </Sections>
          </div>
        )}
      </LoadedPage>
    </Screen>
  );
}

function ShareButton({ record }: { record: BusinessDataList }) {
  return (
    <IconButton name={label('app_str_share_app', 'Share')} onClick={() => act(() => share(record), { mayLeave: true })}>
      <Share2 size={20} />
    </IconButton>
  );
}

async function share({ entity_type, business_slug, short_description }: BusinessDataList): Promise<void> {
  const slug = encodeURIComponent(textOf(business_slug));
  const ids = `&businessName=${slug}&userId=${globals.userID ?? ''}`;
  const page = `${globals.web_url}${textOf(entity_type).toLowerCase()}/${slug}${ids}`;
  const link = await generateDynamicLinks(`${globals.share_url}share?reopenUrl=${encodeURIComponent(page)}${ids}`);
  await ShareData.shareExtendedProfile(`${Strings.removeAllHtmlTags(textOf(short_description))}\n`, link);
}
