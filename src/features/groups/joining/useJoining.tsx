import { useState } from 'react';
import { ask } from '@/api/ask';
import { type GroupingListData, joinOrLeaveSite } from '@/api/groups';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { Refresh } from '@/core/Refresh';
import { textOf } from '@/core/record';
import { announce } from '@/core/spoken';
import { isHeldBack } from '@/features/dashboard/shared';
import { showSheet } from '@/navigation/RouteGenerator';
import { JoinSheet } from './JoinSheet';

/** The values of a group that joining depends on, from a list or from the group's page. */
export type Joinable = Pick<
  GroupingListData,
  | 'id'
  | 'visibility'
  | 'is_enable_request'
  | 'is_security_code'
  | 'is_user_document_required'
  | 'dynamic_field_label'
  | 'is_joined_user'
  | 'is_joined_request'
> & { created_by: { id: string } };

/** What the member can do about belonging to a group. */
type JoinStep = 'join' | 'cancel';
type JoinOutcome = 'joined' | 'requested' | 'withdrawn';

type Marks = Pick<Joinable, 'is_joined_user' | 'is_joined_request'>;
const marks = {
  joined: { is_joined_user: true, is_joined_request: false },
  requested: { is_joined_user: false, is_joined_request: true },
  withdrawn: { is_joined_user: false, is_joined_request: false },
} satisfies Record<JoinOutcome, Marks>;

/** Raised when the member has joined, left or made a group, so that the lists of their groups load anew. */
export const myGroupsRefresh = new Refresh();

export const joinStepText = (step: JoinStep): string =>
  step === 'join' ? label('app_str_join_group', 'Join Group') : label('app_str_joined_requested', 'Cancel Request');

function stepOf(group: Joinable): JoinStep | null {
  if (group.created_by.id === globals.userID || group.is_joined_user) return null;
  if (group.is_joined_request) return group.visibility === 'Private' ? 'cancel' : null;
  return group.visibility === 'Public' || group.is_enable_request ? 'join' : null;
}

/** Whether the group wants a code or a document of those who join; only then it asks its own question, too. */
export const asksForMore = (group: Joinable): boolean => group.is_security_code || group.is_user_document_required;

/** Runs a request as `act` does, but doesn't cover the screen: the button already shows the outcome. */
async function attempt(work: () => Promise<unknown>): Promise<boolean> {
  try {
    await work();
    return true;
  } catch (error) {
    MyApp.showFailure(error);
    return false;
  }
}

interface Joining {
  /** Null for those who belong to the group, and for groups that nobody can ask to join. */
  step: JoinStep | null;
  /** Takes the step, and returns its outcome. Null if the member or the group refused. */
  take: () => Promise<JoinOutcome | null>;
}

/**
 * Lets the member join a group, or take back their request. The outcome shows at once, and until a newer record of the
 * group comes. With `act` as `run`, the screen is covered until the reply.
 */
export function useJoining(group: Joinable, run: typeof attempt = attempt): Joining {
  const [own, setOwn] = useState<{ group: Joinable; marks: Marks } | null>(null);
  const step = stepOf(own?.group === group ? { ...group, ...own.marks } : group);

  async function send(outcome: JoinOutcome, request: () => Promise<unknown>, by = run): Promise<boolean> {
    setOwn({ group, marks: marks[outcome] });
    const isDone = await by(request);
    if (!isDone) setOwn(own);
    else if (outcome === 'joined') myGroupsRefresh.raise();
    return isDone;
  }

  async function take(): Promise<JoinOutcome | null> {
    if (!step) return null;
    const asked = group.visibility === 'Private' ? 'requested' : 'joined';
    const outcome = step === 'cancel' ? 'withdrawn' : asked;
    // The message that the request has been sent may still be on view.
    if (outcome === 'withdrawn') MyApp.hideMessage();
    // If the club verifies its members, only verified ones can join public groups.
    if (outcome === 'joined' && isHeldBack('group')) return null;
    const isDone =
      step === 'join' && asksForMore(group)
        ? await askForMore(group, (request) => send(outcome, request, act))
        : await send(outcome, async () => {
            const { message } = await ask(joinOrLeaveSite, { site_id: group.id, type: step });
            // Others see the new text of the button.
            announce(textOf(message));
          });
    return isDone ? outcome : null;
  }
  return { step, take };
}

/**
 * Asks for what the group wants to know. Returns true once the group has accepted that, false if the sheet closes
 * before.
 */
function askForMore(group: Joinable, send: (request: () => Promise<unknown>) => Promise<boolean>): Promise<boolean> {
  return new Promise((resolve) => {
    const callback = (isSent = false) => resolve(isSent);
    showSheet(<JoinSheet group={group} send={send} />, { callback, dismissible: false });
  });
}
