/*
 * Shows one document from its own copy of the data, lets its creator hide or show it, and opens or
 * shares it. A change of visibility goes to the back end first, and only an accepted one reaches
 * the copy and, through onChange, the caller. If it is in doubt whether a change arrived,
 * doubtRefresh has the document read again. The button for the file opens it in the app if its
 * kind is known, or hands it to another app.
 */
import { Share2 } from 'lucide-react';
import { useCallback, useState } from 'react';
import { ask } from '@/api/ask';
import { type BusinessData, editBusinessDoc, getBusinessDocDetail } from '@/api/documents';
import { doubtRefresh } from '@/api/sendChange';
import { AppBarActionButton } from '@/components/AppBarActionButton';
import { IconButton } from '@/components/IconButton';
import { PillButton } from '@/components/PillButton';
import { Screen } from '@/components/Screen';
import { type FileKind, fileKind } from '@/core/fileKind';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { openOrTell } from '@/core/openOrTell';
import { useRefreshed } from '@/core/Refresh';
import { bit } from '@/core/record';
import { settings } from '@/core/settings';
import { useOpenPage } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import { openFile } from '@/platform/openFile';
import { ViewDocumentsPageUI } from '..';
import { DocumentCover } from '../DocumentCover';
import styles from './details.module.css';
import { shareDocument } from './shareDocument';

export interface OpenedDocument {
  /** Whether the member may show the document to others, and hide it. */
  isCreator?: boolean;
  /**
   * Called after an accepted change of visibility, not when the document is read again.
   */
  onChange?: (document: BusinessData) => void;
}

/** The page of a document: its cover, the button that opens its file, and what it is about. */
export function DocumentPage({ document: opened, isCreator, onChange }: OpenedDocument & { document: BusinessData }) {
  // The prop only gives the first value; a later change of it doesn't reach this copy.
  const [document, setDocument] = useState(opened);
  const { id, doc_name, description, visibility } = document;
  const isHidden = visibility === '0';
  // A failed reload is passed over in silence, and the document stays as it was. The id is put
  // back in, as it keys this callback and every later request.
  const reload = useCallback(
    () =>
      ask(getBusinessDocDetail, { doc_id: id }).then(
        ({ data }) => setDocument({ ...data, id }),
        () => {},
      ),
    [id],
  );
  useRefreshed(reload, doubtRefresh);

  const changeVisibility = () =>
    act(async () => {
      void lightHaptic();
      // A copy with the visibility turned round: a hidden document, with '0', becomes visible. It
      // is kept aside until the reply is there, so a refusal leaves the page and the button as
      // they were.
      const changed = { ...document, visibility: bit(isHidden) };
      const { message } = await ask(editBusinessDoc, { visibility: changed.visibility, id });
      setDocument(changed);
      onChange?.(changed);
      MyApp.showSuccess(message, 'toast');
    });

  const actions = (
    <>
      {isCreator && (
        <AppBarActionButton
          text={
            isHidden
              ? label('app_str_show_to_public', 'Show to public')
              : label('app_str_hide_to_others', 'Hide to others')
          }
          onClick={changeVisibility}
        />
      )}
      <IconButton name={label('app_str_share', 'Share')} onClick={() => shareDocument(document)}>
        <Share2 size={20} />
      </IconButton>
    </>
  );
  return (
    <Screen title="" name={doc_name || label('app_str_document', 'Document')} actions={actions}>
      <article className={styles.document}>
        {doc_name !== '' && <strong>{doc_name}</strong>}
        <DocumentCover document={document} className={styles.cover} />
        {document.back_full_url !== '' && <FileButton document={document} />}
        {description !== '' && <p className={styles.description}>{description}</p>}
      </article>
    </Screen>
  );
}

/**
 * Returns the kind of a file that the app shows by itself, or null. At some hosts, what looks like a picture's address
 * leads to a page around the picture.
 */
function kindOf(address: string): FileKind | null {
  // The host is what stands between the two slashes and the next slash, question mark or hash; any
  // other address gives an empty one. A word from pageHosts counts anywhere in the host, so
  // subdomains match, too. Only pictures are ruled out this way: a PDF keeps its kind on every
  // host.
  const kind = fileKind(address);
  const [, host = ''] = /^https?:\/\/([^/?#]*)/i.exec(address) ?? [];
  return kind === 'picture' && settings.pageHosts.some((word) => host.includes(word)) ? null : kind;
}

function FileButton({ document: { back_full_url, back_image } }: { document: BusinessData }) {
  const openPage = useOpenPage();
  // Null picks both the text "Open with another app" and the action that goes with it, so the two
  // can't disagree.
  const kind = kindOf(back_full_url);
  const texts = {
    picture: label('app_str_view_image', 'View Image'),
    pdf: label('app_str_view_pdf', 'View PDF'),
    other: label('app_str_open_elsewhere', 'Open with another app'),
  };
  const show = () => openPage(<ViewDocumentsPageUI documentUrl={back_full_url} fileName={back_image} />);
  const openElsewhere = () => openOrTell(openFile(back_full_url));
  return <PillButton onClick={kind ? show : openElsewhere}>{texts[kind ?? 'other']}</PillButton>;
}
