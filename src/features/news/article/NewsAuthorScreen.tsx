/*
 * Shows an author's details above a paged list of the articles they have written. One request
 * answers both, so the page loader of the list also puts the details into state, and the header
 * appears once a reply has brought them. From the header the member can open the author's profile
 * or call their number.
 */
import { useState } from 'react';
import { ask, Refused } from '@/api/ask';
import { AUTHOR_PAGE, type NewsArticle, type NewsAuthor, newsAuthorDetails } from '@/api/news';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { Portrait } from '@/components/Portrait';
import { Screen } from '@/components/Screen';
import { usePagedList } from '@/components/usePagedList';
import { label } from '@/core/LanguageLabels';
import { openOrTell } from '@/core/openOrTell';
import { UserProfileTab } from '@/features/profile';
import { useOpenPage } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import { callNumber } from '@/platform/phoneNumbers';
import { NewsListUi } from '../lists/NewsListUi';
import { NewsSection } from '../lists/NewsSection';
import { LoadAuthor } from './LoadAuthor';
import styles from './NewsAuthorScreen.module.css';

type Author = NewsAuthor['authorDetails'];

const draw = (article: NewsArticle) => <NewsListUi article={article} />;

/** An author, and the articles that they have written. */
export function NewsAuthorScreen({ authorId }: { authorId: string }) {
  const [author, setAuthor] = useState<Author | null>(null);
  const list = usePagedList(authorId, async (page) => {
    // Only a refusal of page 2 or later becomes null here. A refusal of page 1, or any other
    // failure on any page, is thrown on, so the list learns of it.
    const reply = await ask(newsAuthorDetails, { author_id: authorId, page }).catch((failure) => {
      // A full page may be the last one, and the back end may refuse the one after it.
      if (page > 1 && failure instanceof Refused) return null;
      throw failure;
    });
    // Ends the list without adding anything. The author from the earlier pages stays in state, so
    // the header remains.
    if (!reply) return { items: [], more: false };
    const { authorDetails, authorNewsList: items } = reply.data;
    setAuthor(authorDetails);
    // The length of the page alone decides whether to go on: fewer than AUTHOR_PAGE items end the
    // list, a full page leads to one more request. When the articles exactly fill their last page,
    // that request finds nothing more, which is the case the catch above allows for.
    return { items, more: items.length >= AUTHOR_PAGE };
  });
  return (
    <Screen title={label('app_str_author_details', 'Author Details')}>
      <PaginationListing
        list={list}
        header={author && <AuthorHeader id={authorId} author={author} />}
        placeholder={<LoadAuthor />}
        empty={<NoDataFound hint={label('app_str_no_news_by_author', 'What this author publishes appears here')} />}
      >
        {draw}
      </PaginationListing>
    </Screen>
  );
}

/** Returns city and district on one line, state and pincode on the next. What isn't known is left out. */
function addressOf({ city, district, state, pincode }: Author['location']): string {
  // This test comes first, so a pincode of '0' drops the whole address, even where a city or state
  // is given.
  if (pincode === '0') return '';
  const line = (parts: string[], between: string) => parts.filter(Boolean).join(between);
  // The filter runs on both levels, so neither a stray separator nor a blank line is left. With
  // city 'A', no district, state 'B' and pincode '12', the inner lines are 'A' and 'B - 12'.
  // Without city and district, the first is empty and the outer call drops it.
  return line([line([city, district], ', '), line([state, pincode], ' - ')], '\n');
}

function AuthorHeader({ id, author }: { id: string; author: Author }) {
  const openPage = useOpenPage();
  const { name, email, phone, profile_url, location } = author;
  function openProfile(): void {
    void lightHaptic();
    openPage(<UserProfileTab userId={id} />);
  }
  function call(): void {
    void lightHaptic();
    void openOrTell(callNumber('', phone));
  }
  return (
    <header>
      <div className={styles.author}>
        <Portrait src={profile_url} size={120} />
        <h2>{name}</h2>
        <button type="button" onClick={openProfile}>
          {label('app_str_see_user_profile', 'Click here to see user profile')}
        </button>
        {email !== '' && <p>{email}</p>}
        {phone !== '' && (
          <button type="button" onClick={call}>
            {phone}
          </button>
        )}
        <p className={styles.address}>{addressOf(location)}</p>
      </div>
      <NewsSection title={`${label('app_str_news_written_by', 'News written by')} ${name}`} />
    </header>
  );
}
