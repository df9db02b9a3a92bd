/*
 * Shows a new member's card and turns it into a picture when the member taps the share bar. The
 * card's element is reached through a ref, drawn to a file and offered to the gallery; then the
 * dialog closes and onShare gets the file with the inviting text. The same text stands on the card
 * itself. If no picture comes of it, the dialog stays open.
 */
import { Droplet } from 'lucide-react';
import { useRef } from 'react';
import { capture } from '@/components/codes/capture';
import { keepInPhotos } from '@/components/codes/saveToPhotos';
import { ShareBar } from '@/components/ShareBar';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { fetchOrTell } from '@/core/MyApp';
import { byFlavour } from '@/core/settings';
import { useClose } from '@/navigation/hooks';
import { GroupCard } from './GroupCard';
import styles from './JoinedGroupDialog.module.css';

interface JoinedGroupDialogProps {
  templateUrl: string;
  logo: string;
  groupName: string;
  groupId: string;
  memberId: string;
  photo: string;
  name: string;
  bloodGroup: string;
  /** Called with the picture of the card, and the words that invite others. */
  onShare: (file: File, text: string) => unknown;
}

/** Returns the text that invites others to join, too, in the words of the member's club. */
function tagLine(): string {
  const text = byFlavour(
    {
      '1': "The world's largest app for Meruland Community has arrived as My Meruland Club, like me you too join and create membership cards on the most prominent online platform of My Meruland Club",
      '2': "The world's largest app for Varnak Community has arrived as Varnaks Club, like me you too join and create membership cards on the most prominent online platform of Varnak",
    },
    globals.application_id,
  );
  // The label is looked up only if there is a text for this application id; otherwise the card and
  // onShare both get an empty string.
  return text ? label('app_str_joined_group_tag_line', text) : '';
}

/** Welcomes a new member of a group with a card that they can share. */
export function JoinedGroupDialog(props: JoinedGroupDialogProps) {
  // What is left in "shown" goes to GroupCard as it is, so a prop added to the interface reaches
  // it too, unless it is taken out here.
  const { templateUrl, bloodGroup, onShare, ...shown } = props;
  const card = useRef<HTMLDivElement>(null);
  const close = useClose();
  async function share(): Promise<void> {
    const picture = await fetchOrTell(async () => {
      // The ref holds the element only while the card is on the page, so the drawing has to come
      // before close().
      const drawn = await capture(card.current!, 'template');
      // The result isn't looked at: the drawn file is what gets shared, even if the gallery didn't
      // take it.
      await keepInPhotos(drawn, 'template');
      return drawn;
    });
    // Without a picture the card stays, so that the member can tap Share again.
    if (!picture) return;
    close();
    onShare(picture, tagLine());
  }
  return (
    <>
      <GroupCard
        {...shown}
        ref={card}
        className={styles.card}
        template={templateUrl}
        end={
          bloodGroup !== '' && (
            <p className={styles.bloodGroup}>
              {label('app_str_card_blood_group', 'Blood group')}
              <span>
                <Droplet size={16} aria-hidden="true" />
                {bloodGroup}
              </span>
            </p>
          )
        }
      >
        <p className={styles.tagLine}>{tagLine()}</p>
        <button type="button" className={styles.close} data-not-captured onClick={() => close()}>
          {label('app_str_close', 'Close')}
        </button>
      </GroupCard>
      <h2 className={styles.heading}>{label('app_str_share_app', 'Share')}</h2>
      <ShareBar onShare={share} />
    </>
  );
}
