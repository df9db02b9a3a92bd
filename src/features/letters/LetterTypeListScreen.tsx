/*
 * Offers the templates for a letter in two tabs and opens the editor with the one that is chosen.
 * One request brings both lists, so the tabs share its loading and its failure. The chosen
 * template completes what is known of the addressee, and the whole goes on as a letter. When that
 * letter has been sent, this screen closes as well.
 */
import { ChevronRight, MailX } from 'lucide-react';
import type { ReactNode } from 'react';
import { ask, Refused } from '@/api/ask';
import { type MasterTemplaes, templateList } from '@/api/letters';
import { LoadedPage } from '@/components/LoadedPage';
import { NoDataFound, Notice } from '@/components/Notice';
import { LoadTexts } from '@/components/placeholders/LoadTexts';
import { RowList } from '@/components/RowList';
import { Screen } from '@/components/Screen';
import { Tabs } from '@/components/Tabs';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { useClose, useOpenPage } from '@/navigation/hooks';
import { HtmlEditorExample } from './HtmlEditorExample';
import type { Letter } from './letter';
import styles from './letters.module.css';

/**
 * All of a letter but its template, which is chosen here.
 */
type LetterTypeListScreenProps = Omit<Letter, 'template'>;

/** What a letter to a member can be written on: the templates that all groups have, and those that this one saved. */
export function LetterTypeListScreen(addressee: LetterTypeListScreenProps) {
  const openPage = useOpenPage();
  const close = useClose();
  const { siteId } = addressee;
  const page = useLoad(siteId, async () => (await ask(templateList, { site_id: siteId })).data);

  // Adds the template to the addressee, which makes the letter complete for the editor.
  const write = (template: MasterTemplaes) =>
    openPage(<HtmlEditorExample letter={{ ...addressee, template }} />, {
      // Closes only after a letter was sent. Who comes back without a result finds the list again
      // and can take another template.
      callback: (result?: 'sent') => result && close(),
    });

  // Serves both tabs. The words for an empty list are passed only for the saved templates; the
  // other tab leaves them undefined.
  const listOf = (templates: readonly MasterTemplaes[], nothing?: string, hint?: string) =>
    templates.length === 0 ? (
      <NoDataFound text={nothing} hint={hint} />
    ) : (
      <RowList>
        {templates.map((template) => (
          <li key={template.id}>
            <button type="button" onClick={() => write(template)}>
              <span className={styles.template}>
                {template.name}
                <small>{template.description}</small>
              </span>
              <ChevronRight size={20} aria-hidden="true" />
            </button>
          </li>
        ))}
      </RowList>
    );

  const title = label('app_str_select_letter', 'Select letter type');
  // Only a refusal that brings a message gets the notice below. Other failures, and a refusal
  // without words, give "" and are left to the loaded page inside the tabs.
  const refusal = page.failure instanceof Refused ? page.failure.message : '';
  if (refusal !== '') {
    // Has no Retry: asking again wouldn't change who may write letters.
    return (
      <Screen title={title}>
        <Notice picture={<MailX size={48} strokeWidth={1.4} />} text={refusal} />
      </Screen>
    );
  }
  // Wraps the content of each tab, so that the draw function gets the templates only once they are
  // there and needs no check for null.
  const once = (draw: (templates: NonNullable<typeof page.data>) => ReactNode) => (
    <LoadedPage page={page} placeholder={<LoadTexts />}>
      {draw}
    </LoadedPage>
  );
  return (
    <Screen title={title} fills>
      <Tabs
        label={title}
        tabs={[
          {
            id: 'all',
            title: label('app_str_all', 'All'),
            content: once(({ masterTemplaes }) => listOf(masterTemplaes)),
          },
          {
            id: 'saved',
            title: label('app_str_saved_template', 'Saved Template'),
            content: once(({ myTemplaes }) =>
              listOf(
                myTemplaes,
                label('app_str_no_saved_templated_found', 'No saved template found'),
                label('app_str_saved_template_hint', 'Templates that the club has made for this group appear here'),
              ),
            ),
          },
        ]}
      />
    </Screen>
  );
}
