import { ask } from '@/api/ask';
import { type EventAttendesData, eventAttendees } from '@/api/events';
import { LoadedPage } from '@/components/LoadedPage';
import { NoDataFound } from '@/components/Notice';
import { Portrait } from '@/components/Portrait';
import { LoadBusinessListing } from '@/components/placeholders/placeholders';
import { RowList } from '@/components/RowList';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { UserProfileTab } from '@/features/profile';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';

/** Who has joined an event. */
export function AttendeesListScreen({ title, eventId }: { title: string; eventId: string }) {
  const page = useLoad(eventId, async () => (await ask(eventAttendees, { event_id: eventId })).data);
  return (
    <Screen title={title}>
      <LoadedPage page={page} placeholder={<LoadBusinessListing />}>
        {(attendees) => (attendees.length > 0 ? <Attendees attendees={attendees} /> : <NoDataFound />)}
      </LoadedPage>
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
