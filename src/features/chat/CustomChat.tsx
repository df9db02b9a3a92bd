import { memo } from 'react';
import { Portrait } from '@/components/Portrait';
import { PictureButton } from '@/components/pictures/PictureButton';
import { label } from '@/core/LanguageLabels';
import styles from './CustomChat.module.css';
import type { MessageRow } from './messageRows';

interface CustomChatProps extends MessageRow {
  /** The partner's name and picture. */
  name: string;
  portrait: string;
}

/** A message in its bubble, below the date if it is the first of its day. */
export const CustomChat = memo(function CustomChat(props: CustomChatProps) {
  const { date, time, message, image_url, sender, isNewDay, startsRun, endsRun, name, portrait } = props;
  const place = startsRun === endsRun ? '' : styles[startsRun ? 'first' : 'last'];
  return (
    <li>
      {isNewDay && date !== '' && <p className={styles.date}>{date}</p>}
      <div className={sender === 'partner' ? styles.partners : styles.own}>
        {sender === 'partner' && (
          <span className={styles.portrait}>{startsRun && <Portrait src={portrait} size={35} />}</span>
        )}
        <div className={`${styles.bubble} ${place}`}>
          {/* Otherwise only the side of the bubble tells who wrote the message. */}
          <span className="visually-hidden">{sender === 'partner' ? name : label('app_str_you', 'You')}: </span>
          {image_url !== '' && <PictureButton picture={image_url} />}
          {message !== '' && <p className={styles.text}>{message}</p>}
          <p className={styles.time}>{time}</p>
        </div>
      </div>
    </li>
  );
});
