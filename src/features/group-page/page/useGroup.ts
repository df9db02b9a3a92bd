import { useEffect, useEffectEvent, useRef } from 'react';
import { ask, Refused } from '@/api/ask';
import { type SiteMembersData, siteMembers, siteMembersModel } from '@/api/groupPage';
import { getSite, getSiteModel, type Site } from '@/api/groups';
import { paymentDetails } from '@/api/payments';
import { type Loaded, useLoad } from '@/components/useLoad';
import { globals } from '@/core/globals';
import { LocalDatabase } from '@/core/LocalDatabase';
import { parse } from '@/core/record';
import { myGroupsRefresh, offerJoinedCard } from '@/features/groups/shared';

const database = new LocalDatabase();

/** The money that a group collects. Both texts are empty if it collects none. */
interface Collection {
  /** "0" until the club has approved the collection, then "1". */
  status: string;
  payment_button_name: string;
}
const NO_COLLECTION: Collection = { status: '', payment_button_name: '' };

/** A group as the asking member sees it. */
export interface OpenedGroup {
  group: Site;
  members: Loaded<SiteMembersData>;
  /** Null until it is known whether there is one. */
  collection: Collection | null;
  /** Why the members or the collection didn't load, though the group did. */
  missing: unknown;
  isCreator: boolean;
  /** Whether the member is the creator or has joined: all that the group has is open to them. */
  belongs: boolean;
  /** Loads the group, its members and its collection again. */
  reload: () => Promise<void>;
  /** As `reload`, after a change: a failure isn't told. */
  renew: () => Promise<void>;
}

/** Loads a group and its members: first the copy on the device, then what the back end has. */
export function useGroup(groupId: string, showJoinedCard: boolean) {
  const page = useLoad(groupId, async () => (await ask(getSite, { id: groupId })).data, {
    stored: async () => parse(await database.getGroupDetails(groupId), getSiteModel)?.data ?? null,
  });
  const members = useLoad(groupId, async () => (await ask(siteMembers, { site_id: groupId, page: '1' })).data, {
    stored: async () => parse(await database.getGroupMembers(groupId), siteMembersModel)?.data ?? null,
  });
  const collection = useLoad(groupId, () => collectionOf(groupId));

  async function reload(): Promise<void> {
    await Promise.all([page.reload(), members.reload(), collection.reload()]);
  }
  async function renew(): Promise<void> {
    await Promise.all([page.renew(), members.renew(), collection.renew()]);
  }

  const awaitsCard = useRef(showJoinedCard);
  const latestGroup = latest(page);
  const latestMembers = latest(members);
  const keep = useEffectEvent((group: Site, people: SiteMembersData) => {
    keepGroup(group, people);
    if (!awaitsCard.current || !group.is_joined_user) return;
    awaitsCard.current = false;
    void offerCardOnce(group);
  });
  useEffect(() => {
    if (latestGroup && latestMembers) keep(latestGroup, latestMembers);
  }, [latestGroup, latestMembers]);

  /** Called when the member has joined, asked to join or taken that back. */
  function onJoining(): void {
    awaitsCard.current = true;
    void renew();
  }

  /**
   * Called when the member has left. The page and its copy on the device show that at once, whatever the next reply is.
   */
  function onLeft(group: Site): void {
    const left = { ...group, is_joined_user: false, member_since: '', designation_name: '' };
    page.setData(left);
    keepGroup(left, members.data);
    void database.updateJoinGroupIdFlag(groupId, '0');
    myGroupsRefresh.raise();
    void renew();
  }

  const group = page.data;
  const isCreator = group?.created_by.id === globals.userID;
  const opened: OpenedGroup | null = group && {
    group,
    members,
    collection: collection.data ?? (collection.failure === null ? null : NO_COLLECTION),
    missing: page.failure === null ? (members.failure ?? collection.failure) : null,
    isCreator,
    belongs: isCreator || group.is_joined_user,
    reload,
    renew,
  };
  return { page: { ...page, reload, renew }, opened, onJoining, onLeft };
}

/** Returns what the last reply brought, or null while another one is awaited, or after that failed. */
export const latest = <T>({ data, isLoading, failure }: Loaded<T>): T | null =>
  isLoading || failure !== null ? null : data;

const collectionOf = (site_id: string): Promise<Collection> =>
  ask(paymentDetails, { site_id }).then(
    ({ data }) => data,
    (failure) => {
      if (failure instanceof Refused) return NO_COLLECTION;
      throw failure;
    },
  );

/**
 * Stores a group on the device, which shows it at the next opening until the replies come. The security code is left
 * out.
 */
function keepGroup(group: Site, people: SiteMembersData | null): void {
  const reply = (data: object) => JSON.stringify({ status: 1, message: '', data });
  void database.addGroupResponse(group.id, reply({ ...group, security_code: '' }), people ? reply(people) : '');
}

async function offerCardOnce({ id, name }: Site): Promise<void> {
  if ((await database.getJoinGroupIdFlag(id)) !== '1') await offerJoinedCard(id, name);
}
