import { ask } from '@/api/ask';
import { type EventAttendesData, eventAttendees } from '@/api/events';
import { ListBody } from '@/components/ListBody';
import { NoDataFound } from '@/components/Notice';
import { Portrait } from '@/components/Portrait';
import { Bar, Circle, CustomShimmer, Gap, Row, repeat } from '@/components/placeholders/CustomShimmer';
import { RowList } from '@/components/RowList';
import { Screen } from '@/components/Screen';
import { usePagedList } from '@/components/usePagedList';
import { label } from '@/core/LanguageLabels';
import { UserProfileTab } from '@/features/profile';
import { useOpenPage } from '@/navigation/hooks';

/** The list of those who have joined an event. */
export function AttendeesListScreen({ title, eventId }: { title: string; eventId: string }) {
  // The back end sends all guests at once.
  const list = usePagedList(eventId, async () => {
    const { data } = await ask(eventAttendees, { event_id: eventId });
    return { items: data, more: false };
  });
  return (
    <Screen title={title}>
      <ListBody
        list={list}
        placeholder={<LoadAttendees />}
        empty={<NoDataFound hint={label('app_str_no_attendees_yet', 'Members who join the event appear here')} />}
      >
        <Attendees attendees={list.items} />
      </ListBody>
    </Screen>
  );
}

const LoadAttendees = () => (
  <CustomShimmer>
    {repeat(10, (row) => (
      <Row key={row} height={67}>
        <Gap size={16} />
        <Circle size={50} />
        <Gap size={16} />
        <Bar width={130} height={16} radius={8} />
      </Row>
    ))}
  </CustomShimmer>
);

function Attendees({ attendees }: { attendees: EventAttendesData[] }) {
  const openPage = useOpenPage();
  return (
    <RowList>
      {attendees.map(({ id, user }) => (
        <li key={id}>
          <button type="button" onClick={() => openPage(<UserProfileTab userId={user.id} />)}>
            <Portrait src={user.profile_url} />
            {user.name}
          </button>
        </li>
      ))}
    </RowList>
  );
}
