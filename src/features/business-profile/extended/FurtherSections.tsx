import { ChevronDown } from 'lucide-react';
import { Fragment, type ReactNode, useRef } from 'react';
import { ask, Refused } from '@/api/ask';
import {
  getEntityCustomDetails,
  getEntityKnowMore,
  getEntityNearBy,
  getEntityVideo,
  getSubAssetTypeFields,
  type KnowMoreData,
} from '@/api/entities';
import { RequestFailed } from '@/api/transport';
import { ListEnd } from '@/components/ListEnd';
import { Parts } from '@/components/Parts';
import { usePagedList } from '@/components/usePagedList';
import { label } from '@/core/LanguageLabels';
import { textOf } from '@/core/record';
import { Section } from '../Section';
import { EntityText } from './EntityText';
import { type Entity, heading } from './entity';
import { GetNearBySlider } from './GetNearBySlider';
import { GetRatingPartList, loadRating } from './GetRatingPartList';
import { GetVideoSlider } from './GetVideoSlider';
import { SuggestButton } from './SuggestButton';
import styles from './sections.module.css';

type SectionLoader = (entity: Entity) => Promise<ReactNode>;

/**
 * Load the sections, by the names of their switches and in the order of the page. A section with nothing to show is
 * false.
 */
const LOADERS = {
  async video({ id }) {
    const { data } = await ask(getEntityVideo, { entity_id: id });
    return (
      data.length > 0 && (
        <Section title={heading('app_str_marketplace_video', 'Video')}>
          <div className={styles.slider}>
            <GetVideoSlider videos={data} />
          </div>
        </Section>
      )
    );
  },

  async know_more(entity) {
    const { data } = await ask(getEntityKnowMore, { entity_id: entity.id, language: entity.language });
    return data.length > 0 && <GetKnowMoreList entity={entity} entries={data} />;
  },

  async near_by({ id }) {
    const { data } = await ask(getEntityNearBy, { entity_id: id });
    return data
      .filter(({ entities }) => entities.length > 0)
      .map((group) => (
        <Section key={group.id} title={group.title}>
          <div className={styles.slider}>
            <GetNearBySlider entities={group.entities} />
          </div>
        </Section>
      ));
  },

  async custom_component({ id, language, name }) {
    const { data } = await ask(getEntityCustomDetails, { entity_id: id, language });
    return (
      <Parts items={data}>
        {(shown) =>
          shown.map((entry) => (
            <Section key={entry.id} title={entry.title}>
              <EntityText html={entry.description} name={name} />
            </Section>
          ))
        }
      </Parts>
    );
  },

  async rating({ id }) {
    return <GetRatingPartList entityId={id} loaded={await loadRating(id)} />;
  },
} satisfies Record<string, SectionLoader>;

/** Returns the loaders of the sections that the back end has switched on for entities of this kind. */
async function sectionsOf({ record }: Entity): Promise<SectionLoader[]> {
  const { data } = await ask(getSubAssetTypeFields, {
    category_id: textOf(record.parent_categories[0]?.category_id) || '0',
    asset_type_id: textOf(record.asset_type_id),
  });
  const names = Object.keys(LOADERS) as (keyof typeof LOADERS)[];
  return names.filter((name) => data[name] === '1').map((name) => LOADERS[name]);
}

/**
 * Leaves out a section that the back end refuses, or whose reply can't be read. Other failures are thrown, so that the
 * member can try again.
 */
const passOver = (error: unknown): null => {
  if (error instanceof Refused || (error instanceof RequestFailed && error.kind === 'reply')) return null;
  throw error;
};

/** Sections that load one at a time, as the member scrolls down. */
export function FurtherSections({ entity }: { entity: Entity }) {
  const sections = useRef<SectionLoader[]>([]);
  // The first page of this list only finds out which sections there are. Each further page is one section.
  const list = usePagedList(entity.id, async (page) => {
    let content: ReactNode = null;
    if (page === 1) sections.current = (await sectionsOf(entity).catch(passOver)) ?? [];
    else content = await sections.current[page - 2]!(entity).catch(passOver);
    return { items: [{ id: String(page), content }], more: page <= sections.current.length };
  });
  return (
    <>
      {list.items.map(({ id, content }) => (
        <Fragment key={id}>{content}</Fragment>
      ))}
      <ListEnd list={list} />
    </>
  );
}

/** The titles of further texts about an entity. A tap opens the text. */
function GetKnowMoreList({ entity, entries }: { entity: Entity; entries: KnowMoreData[] }) {
  const { name } = entity;
  return (
    <Section
      title={`${label('app_str_know_more', 'Know more about')} ${name}`}
      action={<SuggestButton entity={entity} />}
    >
      <Parts items={entries}>
        {(shown) =>
          shown.map((entry, index) => (
            <details key={entry.id} className={styles.entry} open={index === 0}>
              <summary>
                {entry.title}
                <ChevronDown size={20} />
              </summary>
              <EntityText html={entry.description} name={name} />
            </details>
          ))
        }
      </Parts>
    </Section>
  );
}
