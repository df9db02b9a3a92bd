import { ChevronRight } from 'lucide-react';
import { useId, useRef } from 'react';
import { ask, orRenew } from '@/api/ask';
import { createUpdateNews, type NewsDetails, newsDetails } from '@/api/news';
import { askFirst } from '@/components/dialogs/askFirst';
import { Fields, Form, isFormRight, submitForm } from '@/components/Form';
import { ChosenField, LabelledField, SwitchRow } from '@/components/fields';
import { HtmlEditor, type HtmlEditorHandle } from '@/components/html/HtmlEditor';
import { PillButton } from '@/components/PillButton';
import { useStoredPictures } from '@/components/picking/useStoredPictures';
import { Screen } from '@/components/Screen';
import { SocialButton } from '@/components/SocialButton';
import { useEdits } from '@/components/useEdits';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import { act, fetchOrTell, MyApp } from '@/core/MyApp';
import { bit } from '@/core/record';
import { starred } from '@/core/starred';
import { useClose, useOpenPage, useReplace } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import { DraftList, NewsDetailsScreen } from '..';
import { loadNewsCategories, newsRefresh } from '../shared';
import { BannerField } from './BannerField';
import { CategoryField } from './CategoryField';
import { draftOf, newsToSend, toldOf } from './newsDraft';
import { PlacesField } from './PlacesField';
import styles from './writing.module.css';

interface WriteNewsScreenProps {
  /** The article to change; without one, a new one is written. */
  article?: NewsDetails;
  /**
   * Given by the page that shows this article. The editor then closes over that page, and tells whether the article now
   * waits for the club. Otherwise the article's page takes the editor's place.
   */
  onSaved?: (isWaiting: boolean) => void;
}

/** Whether the text holds nothing to read or to look at. The editor writes most blanks as `&nbsp;`. */
const isBlank = (html: string) => html.replace(/<(?!img\b)[^>]*>|&nbsp;|\s/g, '') === '';
const isPublished = (article?: NewsDetails) => article?.news.save_status === false;

/** Writes a new article, or changes the given one. */
export function WriteNewsScreen({ article, onSaved }: WriteNewsScreenProps) {
  const openPage = useOpenPage();
  const close = useClose();
  const replace = useReplace();
  const form = useId();
  const text = useRef<HtmlEditorHandle>(null);
  const { draft, change, hasChanges, onTopOf, asksFirst } = useEdits(draftOf(article), {
    together: [['headline'], ['description']],
    lists: ['places'],
  });
  const pictures = useStoredPictures(draft.banner === '' ? [] : [draft.banner]);
  useUnsavedChanges(hasChanges);

  const load = async () => article && (await orRenew(ask(newsDetails, { news_id: article.id }))).data.newsDetails;

  /** Saves the article. `loaded` is what the back end has of it, if that was just asked for. */
  const send = (isDraft: boolean, loaded?: NewsDetails): Promise<boolean> =>
    act(async () => {
      const now = loaded ?? (await load());
      if (asksFirst(draftOf(now), toldOf, () => send(isDraft))) return;
      const latest = onTopOf(draftOf(now));
      const [banner_image] = await pictures.files([latest.banner]);
      const category_id = latest.category || (await loadNewsCategories())[0]!.category_id;
      const sent = { ...newsToSend(latest), category_id, save_status: bit(isDraft), banner_image: banner_image! };
      const { data } = await ask(createUpdateNews, sent);
      // Another device may have taken the article back to the drafts meanwhile.
      const isWaiting = !isDraft && !(isPublished(article) && isPublished(now));
      if (isWaiting) {
        const promise = 'Your news will publish soon after approval from admin and you will get notification as well.';
        MyApp.showSuccess(label('app_str_news_publish_soon', promise), 'toast');
      } else if (!isDraft) MyApp.showSuccess(label('app_str_news_saved', 'Your changes have been published.'), 'toast');
      newsRefresh.raise();
      if (onSaved) {
        close();
        onSaved(isWaiting);
      } else replace(<NewsDetailsScreen newsId={data.id} isWaiting={isWaiting} />);
    });

  async function keepAsDraft(): Promise<unknown> {
    // Another device may have published it since this editor was opened.
    const now = article && (await fetchOrTell(load));
    if (now === null) return;
    if (!isPublished(now)) return send(true, now);
    const warning = 'Members can’t see this article while it is a draft.';
    askFirst(label('app_str_news_back_to_draft', warning), label('app_str_save_as_draft', 'Save as draft'), () =>
      send(true),
    );
  }

  function openDrafts(): void {
    void lightHaptic();
    openPage(<DraftList />);
  }

  const headline = label('app_str_news_headline', 'News Headline');
  const description = label('app_str_description', 'Description');
  return (
    <Screen
      title={label('app_str_write_news', 'Write News')}
      footer={
        <div className={styles.actions}>
          <PillButton onClick={() => isFormRight(form) && keepAsDraft()}>
            {label('app_str_save_as_draft', 'Save as draft')}
          </PillButton>
          <SocialButton text={label('app_str_publish', 'Publish')} form={form} onClick={() => submitForm(form)} />
        </div>
      }
    >
      <button type="button" className={styles.drafts} onClick={openDrafts}>
        {label('app_str_create_news_from_drafts', 'Create news from Drafts')}
        <ChevronRight size={20} aria-hidden="true" />
      </button>
      <Form id={form} onSubmit={() => send(false)}>
        <Fields>
          <LabelledField
            labelText={starred(headline)}
            hint={headline}
            value={draft.headline}
            onChange={(headline) => change({ headline })}
            maxLength={100}
            autoCapitalize="sentences"
            customValidator={(text) =>
              text.trim() === '' && label('app_str_news_headline_required', 'News headline is required')
            }
          />
          <ChosenField
            title={description}
            problem={isBlank(draft.description) && label('app_str_enter_news_desc', 'Please enter news description')}
          >
            <HtmlEditor
              ref={text}
              name={description}
              hint={`${label('app_str_your_text_here', 'Your text here')}...`}
              start={article?.description}
              maxLength={2000}
              height={300}
              // The editor reports once more when the page closes, and has no text by then.
              onChange={() => text.current && change({ description: text.current.html() })}
            />
          </ChosenField>
          <BannerField banner={draft.banner} pictures={pictures} onChange={(banner) => change({ banner })} />
          <CategoryField
            ownName={article?.categories}
            value={draft.category}
            onChange={(category) => change({ category })}
          />
          <SwitchRow
            text={label('app_str_comment_allowed', 'Comment Allowed?')}
            note={label(
              'app_str_comment_allow_desc',
              'If you enable it, viewers will be able to make comments on this news, otherwise they can not comment.',
            )}
            isOn={draft.takesComments}
            onChange={(takesComments) => change({ takesComments })}
          />
          <PlacesField places={draft.places} onChange={(places) => change({ places })} />
          <SwitchRow
            text={label('app_str_is_breaking_news', 'Breaking News?')}
            isOn={draft.isBreaking}
            onChange={(isBreaking) => change({ isBreaking })}
          />
          <SwitchRow
            text={label('app_str_featured_news', 'Featured News?')}
            isOn={draft.isFeatured}
            onChange={(isFeatured) => change({ isFeatured })}
          />
        </Fields>
      </Form>
    </Screen>
  );
}
