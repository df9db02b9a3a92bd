/*
 * Loads an entity and lays out its page: the header, the sections filled from its record, and then
 * those that load as the member scrolls. The one loaded entity is handed to both groups of
 * sections, so they share its language and the suggestion being typed. The title and the share
 * button stand outside the loaded part and have to cope with missing data.
 */
import { Share2 } from 'lucide-react';
import { IconButton } from '@/components/IconButton';
import { LoadedPage } from '@/components/LoadedPage';
import { Bar, CustomShimmer } from '@/components/placeholders/CustomShimmer';
import { ExtendedViewShimmer } from '@/components/placeholders/placeholders';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { act } from '@/core/MyApp';
import { Sections } from '../Section';
import { EntityHeader } from './EntityHeader';
import { loadEntity } from './entity';
import { FirstSections } from './FirstSections';
import { FurtherSections } from './FurtherSections';
import styles from './sections.module.css';
import { shareEntity } from './shareEntity';

interface MainExtendedViewScreenProps {
  /** The entity's id, or its slug if a link has opened it. */
  entityId: string;
  /**
   * True if entityId is a slug; loadEntity then asks by slug and takes the real id from the
   * record.
   */
  isDeepLink?: boolean;
}

/** The page of a place or a person, or of a business that is shown in the same way. */
export function MainExtendedViewScreen({ entityId, isDeepLink = false }: MainExtendedViewScreenProps) {
  // Both values identify the load, since the same text leads to different requests as an id and as
  // a slug.
  const page = useLoad([entityId, isDeepLink], () => loadEntity(entityId, isDeepLink));
  // Before the data is there, the title is empty and the record undefined, which also keeps the
  // share button away.
  const { name = '', record } = page.data ?? {};
  const shareButton = record && (
    <IconButton
      name={label('app_str_share_app', 'Share')}
      onClick={() => act(() => shareEntity(record), { backCancels: true })}
    >
      <Share2 size={20} />
    </IconButton>
  );
  return (
    <Screen title={name} actions={shareButton}>
      <LoadedPage mayBeGone page={page} placeholder={<LoadEntity />}>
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

const LoadEntity = () => (
  <>
    <CustomShimmer>
      <Bar height={300} />
    </CustomShimmer>
    <ExtendedViewShimmer hasCover />
  </>
);
