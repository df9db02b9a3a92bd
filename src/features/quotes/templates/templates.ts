/*
 * Fetches templates page by page, either all that suit a source or those of one category, and
 * turns each answer into a page for usePagedList. A group's id decides which filters are sent.
 */
import { ask } from '@/api/ask';
import { type BusinessData, getBusinessDoc, getBusinessDocByCategory } from '@/api/documents';
import type { Page } from '@/components/usePagedList';

/** Whose templates there are to choose from. */
export interface TemplateSource {
  /** 0 for everybody's. */
  groupId: number;
  /**
   * For a group it only matters whether this is empty; the value itself is sent just for
   * everybody's categories.
   */
  contentKind: string;
  type: string;
}

const PAGE = 10;

/**
 * A full page is taken to mean that more may follow. With 20 templates the third request comes
 * back empty, and that ends the list.
 */
const pageOf = (items: BusinessData[]): Page<BusinessData> => ({ items, more: items.length === PAGE });

/** Asks for a group's templates: all of them if `contentKind` is given, otherwise only those for quotes. */
const ofGroup = ({ contentKind }: TemplateSource) => ({
  type: 'group',
  template_subtype: contentKind ? '' : 'quotes',
});

export async function loadTemplates(source: TemplateSource, page: number): Promise<Page<BusinessData>> {
  const { data } = await ask(getBusinessDoc, {
    business_id: source.groupId,
    document_type: 'templates',
    ...(source.groupId ? ofGroup(source) : { type: '', template_subtype: 'quotes' }),
    page,
    limit: String(PAGE),
  });
  return pageOf(data);
}

export async function loadCategory(
  source: TemplateSource,
  document_category: string,
  page: number,
): Promise<Page<BusinessData>> {
  // Without a group the source's own type and kind are the filters here, whereas loadTemplates
  // then always asks for quotes.
  const { data } = await ask(getBusinessDocByCategory, {
    business_id: source.groupId,
    document_category,
    ...(source.groupId ? ofGroup(source) : { type: source.type, template_subtype: source.contentKind }),
    page,
  });
  return pageOf(data);
}
