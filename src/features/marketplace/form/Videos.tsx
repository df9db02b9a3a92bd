import { X } from 'lucide-react';
import { useRef, useState } from 'react';
import { DialogCard } from '@/components/dialogs/DialogCard';
import { Form } from '@/components/Form';
import { ProfileTextField } from '@/components/fields';
import { PillButton } from '@/components/PillButton';
import { useNewInSight } from '@/components/pictures/useNewInSight';
import { RoundButton } from '@/components/RoundButton';
import { SocialButton } from '@/components/SocialButton';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import { isWebAddress } from '@/core/webAddress';
import { useClose } from '@/navigation/hooks';
import { showDialog } from '@/navigation/RouteGenerator';
import { FilesHead } from './FilesHead';
import styles from './form.module.css';

interface VideosProps {
  /** The addresses of the videos. */
  value: readonly string[];
  onChange: (videos: string[]) => void;
}

const prompt = () => label('app_str_marketplace_uplod_youtube_video_url', 'Address of the video');

export function Videos({ value, onChange }: VideosProps) {
  const list = useRef<HTMLUListElement>(null);
  useNewInSight(list, value.length);
  const add = () => showDialog(<VideoDialog onAdd={(video) => onChange([...value, video])} />);
  return (
    <section>
      <FilesHead title={label('app_str_marketplace_upload_video', 'Videos')} info={prompt()}>
        <PillButton onClick={add}>{label('app_str_add_new', 'Add new')}</PillButton>
      </FilesHead>
      <ul ref={list} className={styles.videos}>
        {value.map((video, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same video may be there twice
          <li key={index}>
            <span>{video}</span>
            <RoundButton
              icon={<X />}
              name={`${label('app_str_remove', 'Remove')}: ${video}`}
              onClick={() => onChange(value.toSpliced(index, 1))}
            />
          </li>
        ))}
      </ul>
    </section>
  );
}

/** Whether a text is the address of a video. One with a "#" names a place inside a page. */
const isVideo = (address: string) => isWebAddress(address.trim()) && !address.includes('#');

function VideoDialog({ onAdd }: { onAdd: (video: string) => void }) {
  const close = useClose();
  const [text, setText] = useState('');
  useUnsavedChanges(text !== '');
  const video = text.trim();
  const add = () => {
    onAdd(video);
    close();
  };
  return (
    <DialogCard title={prompt()}>
      <Form onSubmit={add}>
        <ProfileTextField
          autoFocus
          hint={label('app_str_enter_video_url', 'Enter video url')}
          value={text}
          onChange={setText}
          maxLength={2000}
          inputMode="url"
          enterKeyHint="done"
          customValidator={(address) =>
            !isVideo(address) && label('app_str_enter_valid_url', 'Please enter a valid url')
          }
        />
        <SocialButton type="submit" text={label('app_str_add_new', 'Add new')} />
      </Form>
    </DialogCard>
  );
}
