/*
 * Runs the quote editor, from the choice of a template to the finished picture. The draft holds
 * the texts, photos and places, and both the picture and the style panel change it through
 * setDraft; the chosen template is separate state, so a new one leaves the draft as it is. "Next"
 * captures the very element that the member edits, tries to save it to the photos and opens the
 * preview with it.
 */
import { useRef, useState } from 'react';
import type { BusinessData } from '@/api/documents';
import { capture } from '@/components/codes/capture';
import { keepInPhotos } from '@/components/codes/saveToPhotos';
import { PillButton } from '@/components/PillButton';
import { useAppSize } from '@/components/useAppSize';
import { AssetPath } from '@/core/AssetPath';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { fetchOrTell, MyApp, withLoading } from '@/core/MyApp';
import { Utils } from '@/core/Utils';
import { useClose, useOpenPage } from '@/navigation/hooks';
import { fileNameIn } from '@/platform/pictureFiles';
import { EditorBar } from './EditorBar';
import { changeLayer } from './layers/draft';
import { lookOf } from './layers/layout';
import { Quote } from './layers/Quote';
import { StylePanel } from './layers/StylePanel';
import { useDraft } from './layers/useDraft';
import { PreviewQuote } from './preview/PreviewQuote';
import { CategoryBar } from './templates/CategoryBar';
import { TemplateCategories } from './templates/TemplateCategories';
import { TemplateSheet } from './templates/TemplateSheet';
import { usePortraitCheck } from './usePortraitCheck';
import styles from './WriteQuote.module.css';

interface WriteQuoteProps {
  /**
   * Decides three things: 'bottomTab' gives "Next" its filled form, 'group' and 'deepLink' put the
   * group's name on the picture, and only 'group' lets a prime member go without the badge.
   */
  openingSource: 'bottomTab' | 'postPage' | 'group' | 'deepLink';
  groupId?: number;
  groupName?: string;
  /** The template that a link names. Only its picture is needed, which `templateFileName` names. */
  templateId?: number;
  /**
   * Counts until a template is chosen here, whose own picture then takes over.
   */
  templateFileName?: string;
  /** Whether the group's managers look at its posts first. */
  isPostModerate?: boolean;
  contentKind?: string;
  type?: string;
  /** Whether the member created the group or manages it. */
  primeMember?: boolean;
}

/** The editor for a picture that is made of a template, with the member's texts, names and photos on it. */
export function WriteQuote(props: WriteQuoteProps) {
  const { openingSource, groupId = 0, groupName = '', templateFileName = '', isPostModerate = false } = props;
  const source = { groupId, contentKind: props.contentKind ?? '', type: props.type ?? '' };
  const openPage = useOpenPage();
  const close = useClose();
  // A height of 800, for example, gives the page at least 744px less the safe area at the top, or
  // the full room if that is more.
  const { height } = useAppSize();
  /** The height of the page below the bar, also while the keyboard covers a part of it. */
  const minHeight = `max(100%, calc(${height}px - 56px - var(--safe-top)))`;
  // The index in touched has to name an existing layer, as the style panel reads
  // draft.layers[touched] without a check.
  const { draft, setDraft, touched, setTouched, addText, keepDraft } = useDraft();
  const picture = useRef<HTMLDivElement>(null);
  // Undefined until a category page or the sheet supplies one. Up to then the preview gets '-1' as
  // the id.
  const [template, setTemplate] = useState<BusinessData>();
  const [categoryName, setCategoryName] = useState('');
  // Switches between the style panel and the templates. The category bar and the sheet are only
  // hidden meanwhile and stay mounted, whereas the style panel is removed.
  const [isStyling, setStyling] = useState(false);
  usePortraitCheck();

  function openCategory(name: string): void {
    const category = <TemplateCategories source={source} categoryName={name} />;
    openPage<BusinessData>(category, {
      callback: (chosen) => {
        // A page that gives back no template changes nothing, so the earlier template and category
        // name stay together.
        if (!chosen) return;
        setCategoryName(name);
        setTemplate(chosen);
      },
    });
  }

  // The steps depend on each other in this order. Without a capture nothing more happens, but a
  // save that resolves to false only leaves out the notice, and the preview still opens.
  async function goOn(): Promise<void> {
    // The ref is filled by the time of a press, since Quote is rendered in both modes.
    const made = await fetchOrTell(() => capture(picture.current!, 'template'));
    if (!made) return;
    if (await withLoading(keepInPhotos(made, 'template'))) {
      MyApp.showSuccess(label('app_str_image_saved', 'Image saved to photos'), 'toast');
    }
    keepDraft();
    const preview = (
      <PreviewQuote
        picture={made}
        templateId={template ? template.id : '-1'}
        templateFileName={template ? fileNameIn(template.front_full_url) : templateFileName}
        categoryName={categoryName}
        groupId={groupId}
        isPostModerate={isPostModerate}
      />
    );
    // Only a preview that ends with a result closes the editor as well. Without one, the editor
    // stays open beneath it with the draft.
    openPage<'posted'>(preview, { callback: (result) => result && close() });
  }

  const isForGroup = openingSource === 'group' || openingSource === 'deepLink';
  // Second in line for the picture, after the chosen template and before the default one; without
  // a file name it is falsy and gets skipped. Encoding keeps a space or a # in the name from
  // breaking the address: 'a b.png' becomes 'a%20b.png'.
  const linked = templateFileName && Utils.getTemplateBaseURL() + encodeURIComponent(templateFileName);
  return (
    <>
      <EditorBar
        onPhoto={(photo) => setDraft((before) => ({ ...before, photo }))}
        onText={addText}
        onNext={goOn}
        isTab={openingSource === 'bottomTab'}
      />
      <main className={styles.content}>
        <div className={styles.page} style={{ minHeight }}>
          <Quote
            ref={picture}
            template={template?.front_full_url || linked || AssetPath.default_template}
            look={lookOf(template)}
            groupName={isForGroup ? groupName : ''}
            hasBadge={globals.application_id !== '1' && !(openingSource === 'group' && props.primeMember)}
            draft={draft}
            onChange={setDraft}
            styled={isStyling ? touched : null}
            onTouch={setTouched}
          />
          <div className={styles.modes}>
            <PillButton aria-pressed={isStyling} onClick={() => setStyling(true)}>
              {label('app_str_style', 'Style')}
            </PillButton>
            <PillButton aria-pressed={!isStyling} onClick={() => setStyling(false)}>
              {label('app_str_wallpaper', 'Wallpaper')}
            </PillButton>
          </div>
          {isStyling && (
            <StylePanel
              look={draft.layers[touched]!}
              onChange={(changes) => setDraft((before) => changeLayer(before, touched, changes))}
            />
          )}
          <div hidden={isStyling}>
            <CategoryBar onChoose={openCategory} />
          </div>
          <TemplateSheet source={source} isHidden={isStyling} onChoose={setTemplate} />
        </div>
      </main>
    </>
  );
}
