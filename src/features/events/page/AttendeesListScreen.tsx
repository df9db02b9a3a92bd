import { ask } from '@/api/ask';
import { type EventAttendesData, eventAttendees } from '@/api/events';
import { ListBody } from '@/components/ListBody';
import { Portrait } from '@/components/Portrait';
import { RowList } from '@/components/RowList';
import { Screen } from '@/components/Screen';
import { usePagedList } from '@/components/usePagedList';
import { UserProfileTab } from '@/features/profile';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';

/** Who has joined an event. */
export function AttendeesListScreen({ title, eventId }: { title: string; eventId: string }) {
  // They come all at once, however many there are.
  const list = usePagedList(eventId, async () => {
    const { data } = await ask(eventAttendees, { event_id: eventId });
    return { items: data, more: false };
  });
  return (
    <Screen title={title}>
      <ListBody list={list}>
        <Attendees attendees={list.items} />
      </ListBody>
    </Screen>
  );
}

function Attendees({ attendees }: { attendees: EventAttendesData[] }) {
  const stack = useStack();
  return (
    <RowList>
      {attendees.map(({ id, user }) => (
        <li key={id}>
          <button
            type="button"
            onClick={() => RouteGenerator.newPageWithouName(stack, <UserProfileTab userId={user.id} />)}
          >
            <Portrait src={user.profile_url} />
            {user.name}
          </button>
        </li>
      ))}
    </RowList>
  );
}
