/*
 * Shows a banner with the number of open join requests and the photo of the first person on the
 * list. PendingRequests decides whether there is anything to show, and mounts Banner only for a
 * count above zero, so the photo isn't asked for otherwise. The banner opens the list of requests
 * and gives it renew, by which a decision made there can change the count here.
 */
import { ask } from '@/api/ask';
import { pendingJoinMembers } from '@/api/groupPage';
import type { Site } from '@/api/groups';
import { Picture } from '@/components/Picture';
import { Bar, CustomShimmer } from '@/components/placeholders/CustomShimmer';
import { useLoad } from '@/components/useLoad';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { useOpenPage } from '@/navigation/hooks';
import { PendingReqListingScreen } from '../joining/PendingReqListingScreen';
import styles from './PendingRequests.module.css';
import { waitingRequests } from './standing';
import type { OpenedGroup } from './useGroup';

/** Tells those who decide on join requests how many there are. Others see nothing. */
export function PendingRequests({ opened }: { opened: OpenedGroup }) {
  const { group, members, isCreator } = opened;
  // The creator of a private group mostly has requests: they get their room before they are counted, so that nothing
  // moves then.
  if (isCreator && group.visibility === 'Private' && !members.data && members.isLoading) {
    // Needs both missing data and a load that is still running. If loading ends without data, the
    // placeholder goes away and the count decides.
    return (
      <CustomShimmer>
        <Bar height={70} radius={10} />
      </CustomShimmer>
    );
  }
  // Compared with zero below, because React would print a bare 0 on the page, but draws nothing
  // for false.
  const count = waitingRequests(opened);
  return count > 0 && <Banner group={group} count={count} onChange={opened.renew} />;
}

interface BannerProps {
  group: Site;
  count: number;
  onChange: () => void;
}

/**
 * The group's dynamic_field_label is passed on as the question of the request list.
 */
function Banner({ group: { id: siteId, dynamic_field_label }, count, onChange }: BannerProps) {
  const open = useOpenPage({ isFelt: true });
  // The count is part of the key beside the group's id, since another number of requests may mean
  // another first person.
  const first = useLoad([siteId, count], async () => {
    const { data } = await ask(pendingJoinMembers, { site_id: siteId, page: '1' });
    // The list may have become empty since the count was taken, so the first entry may be missing.
    return data[0]?.profile_url ?? '';
  });
  return (
    <button
      type="button"
      className={styles.banner}
      onClick={() =>
        open(<PendingReqListingScreen siteId={siteId} question={dynamic_field_label} onChange={onChange} />)
      }
    >
      <span className={styles.photo}>
        <Picture src={first.data ?? ''} fallback={AssetPath.dummy_profile} />
        <span className={styles.badge}>{count}</span>
      </span>
      <span>
        <strong>{label('app_str_group_join_requests', 'Group join requests')}</strong>
        <small>{label('app_str_approve_or_ignore', 'Approve or ignore requests')}</small>
      </span>
    </button>
  );
}
