/*
 * Draws each found member as a button and reports the tapped one. MemberSearch does the finding
 * and hands every result to the function given as its child; a tap passes id and name to onPick,
 * then closes the page.
 */
import { Portrait } from '@/components/Portrait';
import { useClose } from '@/navigation/hooks';
import { MemberSearch } from './MemberSearch';

interface GroupMemberSelectionScreenProps {
  siteId: string;
  onPick: (id: string, name: string) => void;
}

/** The page on which one member of a group is found and picked. */
export function GroupMemberSelectionScreen({ siteId, onPick }: GroupMemberSelectionScreenProps) {
  const close = useClose();
  return (
    <MemberSearch siteId={siteId}>
      {({ id, name, profile_url }) => (
        <button
          type="button"
          onClick={() => {
            onPick(id, name);
            close();
          }}
        >
          <Portrait src={profile_url} />
          {name}
        </button>
      )}
    </MemberSearch>
  );
}
