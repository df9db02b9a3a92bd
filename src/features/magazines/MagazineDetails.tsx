/*
 * Shows one magazine as a file to read, with a button that shares a link to it where its record is
 * known. The three ways of opening it meet in the same file view: a whole record is shown at once,
 * an id is first loaded and then treated like a whole record, and a bare file address gets a
 * general title and no share button. Sharing makes the link first and then hands it over with the
 * text.
 */
import { Share2 } from 'lucide-react';
import { ask } from '@/api/ask';
import { type MagazineListData, magazineDetail } from '@/api/magazines';
import { FileView } from '@/components/FileView';
import { IconButton } from '@/components/IconButton';
import { LoadedPage } from '@/components/LoadedPage';
import { NoDataFound } from '@/components/Notice';
import { ExtendedViewShimmer } from '@/components/placeholders/placeholders';
import { Screen } from '@/components/Screen';
import { isRefused, useLoad } from '@/components/useLoad';
import { detailsLink } from '@/core/dynamicLinks';
import { fileKind } from '@/core/fileKind';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { ShareData } from '@/core/ShareData';
import { lightHaptic } from '@/platform/device';

/** A list gives the whole magazine, a link only its id, and the branding banner only its file. */
type MagazineDetailsProps = { magazine: MagazineListData } | { magazineId: string } | { fileUrl: string };

export function MagazineDetails(opened: MagazineDetailsProps) {
  // The property that is present tells the union's members apart, so each way of opening must keep
  // a property name of its own.
  if ('magazine' in opened) return <Magazine magazine={opened.magazine} />;
  if ('magazineId' in opened) return <LinkedMagazine magazineId={opened.magazineId} />;
  return (
    <Screen title={magazineTitle()}>
      <MagazinePageUI url={opened.fileUrl} />
    </Screen>
  );
}

const magazineTitle = () => label('app_str_magazine', 'Magazine');

function LinkedMagazine({ magazineId }: { magazineId: string }) {
  const page = useLoad(magazineId, async () => (await ask(magazineDetail, { magazine_id: magazineId })).data);
  // Data alone isn't enough: a refused load goes on to `LoadedPage` even if there is data.
  if (page.data && !isRefused(page)) return <Magazine magazine={page.data} />;
  // While the record loads, the share button is already there but only asks for patience, as there
  // is nothing to share yet.
  const wait = () => MyApp.showToast(`${label('app_str_please_wait', 'Please wait')}..`);
  return (
    <Screen title={magazineTitle()} actions={page.isLoading && <ShareButton onClick={wait} />}>
      <LoadedPage mayBeGone page={page} placeholder={<ExtendedViewShimmer />} />
    </Screen>
  );
}

function Magazine({ magazine }: { magazine: MagazineListData }) {
  return (
    <Screen
      title={magazine.doc_name || magazineTitle()}
      actions={<ShareButton onClick={() => act(() => shareMagazine(magazine), { backCancels: true })} />}
    >
      <MagazinePageUI url={magazine.back_full_url} />
    </Screen>
  );
}

/**
 * An empty address shows the notice for missing data; a file whose kind can't be told is treated
 * as a PDF.
 */
const MagazinePageUI = ({ url }: { url: string }) =>
  url === '' ? <NoDataFound /> : <FileView file={url} kind={fileKind(url) ?? 'pdf'} />;

function ShareButton({ onClick }: { onClick: () => unknown }) {
  function share(): unknown {
    void lightHaptic();
    return onClick();
  }
  return (
    <IconButton name={label('app_str_share', 'Share')} onClick={share}>
      <Share2 size={20} />
    </IconButton>
  );
}

async function shareMagazine({ id, doc_name }: MagazineListData): Promise<void> {
  const link = await detailsLink('magazine', 'magazineId', id);
  const text = label('app_str_magazine_share_content', 'Hi, checkout this magazine');
  // A `doc_name` of 'Spring/Summer' gives '*Spring/Summer*' on a line of its own; an empty one
  // adds nothing.
  const name = doc_name && `*${doc_name}*\n`;
  await ShareData.shareExtendedProfile(`${text}\n${name}`, link);
}
