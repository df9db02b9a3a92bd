/*
 * Draws the finished letter on a sheet and turns that sheet into a picture to save, share or send.
 * All three ways use one picture, taken at the first need and kept in a ref. Each of them also
 * sets off the record of the letter, which runs beside them and doesn't hold them up. Only a
 * letter that was sent closes the screen.
 */
import { Download, Send, Share2 } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { ask } from '@/api/ask';
import { saveOrUpdateTemplateTransaction, sendMessageFromLetter } from '@/api/letters';
import { MayHaveArrived } from '@/api/sendChange';
import { ActionButton } from '@/components/ActionButton';
import { capture } from '@/components/codes/capture';
import { keepInPhotos } from '@/components/codes/saveToPhotos';
import { HtmlText } from '@/components/html/HtmlText';
import { IconButton } from '@/components/IconButton';
import { Screen } from '@/components/Screen';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { LocData } from '@/core/LocData';
import { act, MyApp } from '@/core/MyApp';
import { ShareData } from '@/core/ShareData';
import { useClose } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import type { Letter } from './letter';
import styles from './letters.module.css';

interface LetterPreviewScreenProps {
  letter: Letter;
  html: string;
}

/** Shows a letter as its reader will see it. It leaves the app as a picture: saved, shared or sent to the member. */
export function LetterPreviewScreen({ letter, html }: LetterPreviewScreenProps) {
  const { groupName, memberId, memberName, template } = letter;
  const close = useClose<'sent'>();
  const paper = useRef<HTMLDivElement>(null);
  const picture = useRef<File>(null);
  // Takes the save button away once the photos have the picture; a picture that wasn't kept leaves
  // it there for another try.
  const [isSaved, setSaved] = useState(false);
  const record = useRecord(letter, html);

  async function savePicture(): Promise<boolean> {
    record();
    // Captures the sheet only once. If capturing throws, the ref stays empty and the next call
    // captures anew.
    picture.current ??= await capture(paper.current!, 'letter');
    const isKept = await keepInPhotos(picture.current, 'letter');
    setSaved(isKept);
    return isKept;
  }

  async function pictureToHandOn(): Promise<File> {
    record();
    // The first share or send also puts the picture into the photos. Whether that worked is left
    // aside here, since the picture exists either way and can still go out.
    if (!picture.current) await savePicture();
    return picture.current!;
  }

  const save = () =>
    act(async () => {
      if (await savePicture()) MyApp.showSuccess(label('app_str_image_saved', 'Image saved to photos'));
    });

  const share = () => act(async () => ShareData.share({ files: [await pictureToHandOn()] }));

  function send(): Promise<boolean> {
    void lightHaptic();
    return act(async () => {
      // The order matters: the picture must be there before the request, and a request that throws
      // skips the closing, so the member can send again.
      const image_file = await pictureToHandOn();
      const message = `${groupName} ${label('app_str_group_sent_you', 'group sent you')} ${template.name}`;
      MyApp.showSuccess((await ask(sendMessageFromLetter, { message, user_id: memberId, image_file })).message);
      close('sent');
    });
  }

  return (
    <Screen
      title={label('app_str_preview', 'Preview')}
      actions={
        <>
          {!isSaved && (
            <IconButton name={label('app_str_save', 'Save')} onClick={save}>
              <Download size={21} />
            </IconButton>
          )}
          <IconButton name={label('app_str_share_app', 'Share')} onClick={share}>
            <Share2 size={20} />
          </IconButton>
        </>
      }
      footer={
        <ActionButton className={styles.send} onClick={send}>
          <Send size={20} aria-hidden="true" />
          {label('app_sent_letter_to', 'Send letter to')} {memberName}
        </ActionButton>
      }
    >
      <div className={styles.desk}>
        <div ref={paper} data-card className={styles.paper}>
          <HtmlText html={html} isLetter />
        </div>
      </div>
    </Screen>
  );
}

/** Returns a function that records the letter at the back end, once. If that fails, the next call tries again. */
function useRecord({ siteId, memberId, template }: Letter, content: string): () => void {
  // The end of a queue of attempts, which tells whether the letter is recorded. It starts with
  // false, as nothing has been sent.
  const isRecorded = useRef(Promise.resolve(false));
  useEffect(() => {
    // The record says where the letter was written, if the position is known by then.
    new LocData().getLocationData().catch(() => {});
  }, []);

  // Turns failures into a true or false instead of throwing, since one rejected promise would keep
  // all later attempts in the queue from running.
  async function record(): Promise<boolean> {
    try {
      await ask(saveOrUpdateTemplateTransaction, {
        template_id: template.id,
        site_id: siteId,
        content,
        user_id: memberId,
        description: template.description,
        latitude: globals.currentLatitude,
        longitude: globals.currentLongitude,
      });
      return true;
    } catch (failure) {
      // A record that may have arrived isn't sent a second time.
      return failure instanceof MayHaveArrived;
    }
  }
  return () => {
    // Each call waits for the one before. If save and send follow quickly, the second sees the
    // first's true and asks nothing; after a false it sends the record itself.
    isRecorded.current = isRecorded.current.then((isDone) => isDone || record());
  };
}
