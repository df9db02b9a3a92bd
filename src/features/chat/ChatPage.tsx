import { Send } from 'lucide-react';
import type { ReactNode } from 'react';
import type { ThreadId } from '@/api/chat';
import { ActionButton } from '@/components/ActionButton';
import { AppBar } from '@/components/AppBar';
import { BorderlessStringTextField } from '@/components/fields';
import { IconButton } from '@/components/IconButton';
import { LoadedPage } from '@/components/LoadedPage';
import { Portrait } from '@/components/Portrait';
import { BackButton, Screen } from '@/components/Screen';
import { label } from '@/core/LanguageLabels';
import { numberOf } from '@/core/record';
import { TabbedBusinessProfile } from '@/features/business-profile';
import { useOpenPage } from '@/navigation/hooks';
import styles from './ChatPage.module.css';
import { useOnlyPageOf } from './discussions';
import { MessagePageLoadingShimmer } from './MessagePageLoadingShimmer';
import { Messages, partnerOf } from './Messages';
import { changeOutbox, isMissingIn, type ListedThread, sendField, useOutbox } from './outbox';
import { useEndInView } from './useEndInView';
import { useThread } from './useThread';

const Bar = ({ title, end }: { title: string; end?: ReactNode }) => (
  <AppBar title={title} start={<BackButton hasText />} end={end} className={styles.bar} />
);

interface ChatPageProps {
  threadId: ThreadId;
  /** The partner's name, if the opener knows it. The bar shows it until the messages have come. */
  name?: string;
}

/** A chat of the member with a business or the owner of an ad. */
export function ChatPage({ threadId, name }: ChatPageProps) {
  useOnlyPageOf(threadId);
  const page = useThread(threadId);
  if (page.data) return <Discussion threadId={threadId} thread={page.data} />;
  return (
    <>
      <Bar title={name || label('app_str_messages', 'Messages')} />
      <Screen>
        <LoadedPage page={page} placeholder={<MessagePageLoadingShimmer />} />
      </Screen>
    </>
  );
}

interface DiscussionProps {
  threadId: ThreadId;
  thread: ListedThread;
}

function Discussion({ threadId, thread }: DiscussionProps) {
  const sending = useOutbox(threadId, 'sending').filter(isMissingIn(thread));
  const { showEnd, ...log } = useEndInView(thread.messages.length + sending.length);
  return (
    <>
      <Bar title={partnerOf(thread)} end={<Partner thread={thread} />} />
      <Screen
        fills
        footer={
          <MessageField
            threadId={threadId}
            onSend={() => {
              sendField(threadId, thread);
              showEnd();
            }}
          />
        }
      >
        <div
          {...log}
          className={styles.log}
          role="log"
          aria-label={label('app_str_messages', 'Messages')}
          aria-relevant="additions"
          // biome-ignore lint/a11y/noNoninteractiveTabindex: often there is nothing to tap, and keys must scroll it
          tabIndex={0}
        >
          <Messages thread={thread} sending={sending} />
        </div>
      </Screen>
    </>
  );
}

/** The partner's picture, which leads to their business if they have one. */
function Partner({ thread }: Pick<DiscussionProps, 'thread'>) {
  const openPage = useOpenPage();
  const { business_id, customer_business_name, name, image_url } = thread;
  const portrait = <Portrait src={image_url} size={40} />;
  if (numberOf(business_id) === 0) return portrait;
  const profile = <TabbedBusinessProfile isOtherUser businessId={business_id} name={customer_business_name} />;
  return (
    <IconButton
      name={customer_business_name || name || label('app_str_visit', 'Visit')}
      onClick={() => openPage(profile)}
    >
      {portrait}
    </IconButton>
  );
}

/**
 * Whether there is a real keyboard: there Enter sends, and Shift+Enter begins a new line. On a phone, Enter begins one.
 */
const hasKeys = matchMedia('(pointer: fine)').matches;

interface MessageFieldProps {
  threadId: ThreadId;
  onSend: () => void;
}

function MessageField({ threadId, onSend }: MessageFieldProps) {
  const typed = useOutbox(threadId, 'typed');
  // Sending nothing would only hide the keyboard.
  const submit = () => typed.trim() !== '' && onSend();
  return (
    <div className={styles.field}>
      <BorderlessStringTextField
        hint={label('app_str_enter_message', 'Enter Message')}
        value={typed}
        onChange={(text) => changeOutbox(threadId, { typed: text })}
        maxLines={5}
        autoCapitalize="sentences"
        onSubmitted={hasKeys ? submit : undefined}
      />
      <ActionButton
        aria-label={label('app_str_send', 'Send')}
        // Keeps the focus in the field, and so the keyboard open.
        onPointerDown={(event) => event.preventDefault()}
        onMouseDown={(event) => event.preventDefault()}
        // Returns no promise, so the button stays usable while the text is being sent.
        onClick={submit}
      >
        <Send size={24} />
      </ActionButton>
    </div>
  );
}
