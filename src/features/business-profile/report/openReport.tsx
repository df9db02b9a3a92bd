import { ask } from '@/api/ask';
import { getReasonsByEntityType, getReasonsByEntityTypeGroup } from '@/api/reports';
import { label } from '@/core/LanguageLabels';
import { fetchOrTell, MyApp } from '@/core/MyApp';
import { textOf } from '@/core/record';
import type { PageStack } from '@/navigation/PageStack';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { ReportReasonscreen } from '..';
import type { Reported, ReportedType } from './ReportReasonscreen';

/** The asset type of all articles. */
const NEWS_TYPE = '3';

function fetchReasons(type: ReportedType, assetTypeId: string) {
  if (type === 'site') return ask(getReasonsByEntityType, { asset_type_id: assetTypeId });
  if (type === 'news') return ask(getReasonsByEntityType, { asset_type_id: '' });
  return ask(getReasonsByEntityTypeGroup, { type: type === 'post' ? 'Post' : type });
}

type Report = Omit<Reported, 'assetTypeId'> & Partial<Pick<Reported, 'assetTypeId'>>;

/**
 * Loads the reasons to choose from, then opens the page to report something. Businesses, places and groups need the id
 * of their asset type here, the others don't.
 */
export async function openReport(stack: PageStack, { type, entityId, assetTypeId = '' }: Report): Promise<void> {
  const reply = await fetchOrTell(() => fetchReasons(type, assetTypeId));
  if (!reply) return;
  const reasons = reply.data ?? [];
  if (!reasons[0]) {
    MyApp.showSnackBar(label('app_str_no_report_reasons', 'This can’t be reported at the moment.'));
    return;
  }
  const ownType = type === 'news' ? NEWS_TYPE : assetTypeId || textOf(reasons[0].asset_type_id);
  const page = <ReportReasonscreen type={type} entityId={entityId} reasons={reasons} assetTypeId={ownType} />;
  RouteGenerator.newPageWithouName(stack, page);
}
