/*
 * Shows one of three floating buttons: write for authors, cancel for those who have asked to
 * become one, and ask for the others. The answer comes from the member's profile and is kept in
 * the preferences, from which the next load can take it as its stored value. Asking and cancelling
 * change the loaded data directly, so the button switches without another load.
 */
import { PencilLine, Plus, X } from 'lucide-react';
import type { RefObject } from 'react';
import { ask } from '@/api/ask';
import { requestForAuthor } from '@/api/news';
import { getProfile } from '@/api/profile';
import { FloatingButton } from '@/components/FloatingButton';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { isOn, textOf } from '@/core/record';
import { useOpenPage } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import { WriteNewsScreen } from '..';

interface Authorship {
  isAuthor: boolean;
  /** Whether the member has asked to become an author. */
  hasAsked: boolean;
}

/**
 * Returns null when nothing has been stored yet, which is different from a stored 'false': the
 * first means unknown, the second that the member isn't an author.
 */
async function storedAuthorship(): Promise<Authorship | null> {
  const isAuthor = await Pref.getString(Pref.isNewsAuthor);
  const hasAsked = await Pref.getString(Pref.isAuthorRequestSent);
  return isAuthor === '' ? null : { isAuthor: isAuthor === 'true', hasAsked: hasAsked === 'true' };
}

/**
 * Keeps what the profile says for the next time. The two flags are written as 'true' or 'false',
 * the very words that storedAuthorship compares with, so both functions must change together. The
 * value as the back end sent it goes under a key of its own.
 */
async function loadAuthorship(): Promise<Authorship> {
  const { is_news_author, author_request } = (await ask(getProfile)).data;
  const authorship = { isAuthor: isOn(is_news_author), hasAsked: isOn(author_request) };
  await Pref.setString(Pref.is_news_author, textOf(is_news_author));
  await Pref.setString(Pref.isNewsAuthor, String(authorship.isAuthor));
  await Pref.setString(Pref.isAuthorRequestSent, String(authorship.hasAsked));
  return authorship;
}

/** The button with which authors write, and others ask to become one. */
export function AuthorButton({ scroller }: { scroller: RefObject<HTMLElement | null> }) {
  const openPage = useOpenPage();
  const { data, setData } = useLoad('authorship', loadAuthorship, { stored: storedAuthorship });
  // Draws nothing until the answer is known, so that an author doesn't briefly see the button for
  // asking.
  if (!data) return null;

  function write(): void {
    void lightHaptic();
    openPage(<WriteNewsScreen />);
  }
  // Returns a handler for the given type, so that asking and cancelling share one path.
  const request = (type: 'request' | 'cancel') => () => {
    void lightHaptic();
    void act(async () => {
      const { message } = await ask(requestForAuthor, { type });
      // Reached only when the request has succeeded; after a failure the old button stays.
      // isAuthor can be set to false because only those who aren't authors get these buttons.
      setData({ isAuthor: false, hasAsked: type === 'request' });
      MyApp.showSuccess(message, 'toast');
    });
  };

  // Tested before hasAsked: an author whose request is still marked as sent gets the button for
  // writing.
  if (data.isAuthor) {
    const text = label('app_str_write_news', 'Write News');
    return <FloatingButton scroller={scroller} Icon={Plus} text={text} onClick={write} />;
  }
  if (data.hasAsked) {
    const text = label('app_str_cancel_news_author', 'Cancel News Author Request');
    return <FloatingButton scroller={scroller} Icon={X} text={text} isQuiet onClick={request('cancel')} />;
  }
  const text = label('app_str_request_news_author', 'Request For News Author');
  return <FloatingButton scroller={scroller} Icon={PencilLine} text={text} onClick={request('request')} />;
}
