import { Send } from 'lucide-react';
import { type ReactNode, useRef } from 'react';
import type { ThreadId, ThreadMessages } from '@/api/chat';
import { ActionButton } from '@/components/ActionButton';
import { AppBar } from '@/components/AppBar';
import { BorderlessStringTextField } from '@/components/fields';
import { IconButton } from '@/components/IconButton';
import { LoadedPage } from '@/components/LoadedPage';
import { Portrait } from '@/components/Portrait';
import { BackButton, Screen } from '@/components/Screen';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { memberValue } from '@/core/memberValue';
import { useObservable } from '@/core/observable';
import { numberOf } from '@/core/record';
import { TabbedBusinessProfile } from '@/features/business-profile';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import styles from './ChatPage.module.css';
import { CustomChat } from './CustomChat';
import { MessagePageLoadingShimmer } from './MessagePageLoadingShimmer';
import { messageRows } from './messageRows';
import { useEndInView } from './useEndInView';
import { useThread } from './useThread';

const Bar = ({ title, end }: { title: string; end?: ReactNode }) => (
  <AppBar title={title} start={<BackButton hasText />} end={end} className={styles.bar} />
);

/** What the member and a business or the owner of an ad write to each other. */
export function ChatPage({ threadId }: { threadId: ThreadId }) {
  const { page, sending, send } = useThread(threadId);
  if (page.data) return <Discussion threadId={threadId} thread={page.data} sending={sending} send={send} />;
  return (
    <>
      <Bar title={label('app_str_messages', 'Messages')} />
      <Screen>
        <LoadedPage page={page} placeholder={<MessagePageLoadingShimmer />} />
      </Screen>
    </>
  );
}

interface DiscussionProps extends Pick<ReturnType<typeof useThread>, 'sending' | 'send'> {
  threadId: ThreadId;
  thread: ThreadMessages;
}

function Discussion({ threadId, thread, sending, send }: DiscussionProps) {
  const scroller = useRef<HTMLElement>(null);
  const showEnd = useEndInView(scroller);
  const { name, customer_business_name, image_url, messages } = thread;
  return (
    <>
      <Bar title={name || customer_business_name} end={<Partner thread={thread} />} />
      <Screen
        contentRef={scroller}
        footer={
          <MessageField
            threadId={threadId}
            onSend={(text) => {
              const sent = send(text);
              showEnd();
              return sent;
            }}
          />
        }
      >
        <div role="log">
          <ul className={styles.messages}>
            {messageRows(messages, sending).map((row, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: messages have no ids, and new ones come last
              <CustomChat key={index} {...row} portrait={image_url} />
            ))}
          </ul>
        </div>
      </Screen>
    </>
  );
}

/** The partner's picture, which leads to their business if they have one. */
function Partner({ thread }: Pick<DiscussionProps, 'thread'>) {
  const stack = useStack();
  const { business_id, customer_business_name, name, image_url } = thread;
  const portrait = <Portrait src={image_url} size={40} />;
  if (numberOf(business_id) === 0) return portrait;
  const profile = <TabbedBusinessProfile isOtherUser businessId={business_id} name={customer_business_name} />;
  return (
    <IconButton
      name={customer_business_name || name || label('app_str_visit', 'Visit')}
      onClick={() => RouteGenerator.newPageWithouName(stack, profile)}
    >
      {portrait}
    </IconButton>
  );
}

/** What is still to be sent in each thread: a text that fails once its thread has been left is back in its field. */
const drafts = memberValue<Partial<Record<ThreadId, string>>>({});

/** Enter sends where Shift+Enter begins a new line. The keyboard on a phone's screen has only Enter for that. */
const hasKeys = matchMedia('(pointer: fine)').matches;

interface MessageFieldProps {
  threadId: ThreadId;
  /** Gives the texts that can't be sent. */
  onSend: (text: string) => Promise<string[]>;
}

function MessageField({ threadId, onSend }: MessageFieldProps) {
  const text = useObservable(drafts)[threadId] ?? '';
  const setText = (typed: string) => drafts.set({ ...drafts.value, [threadId]: typed });

  async function submit(): Promise<void> {
    if (text.trim() === '') return;
    const writer = globals.userID;
    setText('');
    const unsent = await onSend(text);
    // The next member may write in the same thread.
    if (unsent.length === 0 || globals.userID !== writer) return;
    const typedMeanwhile = drafts.value[threadId];
    setText([...unsent, typedMeanwhile].filter(Boolean).join('\n'));
  }

  return (
    <div className={styles.field}>
      <BorderlessStringTextField
        hint={label('app_str_enter_message', 'Enter Message')}
        value={text}
        onChange={setText}
        maxLines={5}
        autoCapitalize="sentences"
        onSubmitted={hasKeys ? submit : undefined}
      />
      <ActionButton
        aria-label={label('app_str_send', 'Send')}
        // The field keeps the focus, and so the keyboard.
        onPointerDown={(event) => event.preventDefault()}
        onMouseDown={(event) => event.preventDefault()}
        // The next text needn't wait for this one.
        onClick={() => void submit()}
      >
        <Send size={24} />
      </ActionButton>
    </div>
  );
}
