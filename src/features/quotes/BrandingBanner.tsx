/*
 * Shows one promotion and lets the member share it or go to what is behind it. The untyped record
 * is first turned into a Banner, from which the content, the buttons and the sharing all work.
 * Visiting swaps the banner for the magazine or the business profile, while sharing looks first
 * for a business and only then at the type.
 */
import { useEffect } from 'react';
import { ask } from '@/api/ask';
import { getBusinessDetails } from '@/api/businesses';
import { CloseButton } from '@/components/CloseButton';
import { Picture } from '@/components/Picture';
import { PillButton } from '@/components/PillButton';
import { VideoPlayer } from '@/components/video/VideoPlayer';
import { label } from '@/core/LanguageLabels';
import { fetchOrTell, MyApp } from '@/core/MyApp';
import { numberOf, textOf } from '@/core/record';
import { ShareData } from '@/core/ShareData';
import { TabbedBusinessProfile } from '@/features/business-profile';
import { MagazineDetails } from '@/features/magazines';
import { useClose, useEscape, useOnTop, useReplace } from '@/navigation/hooks';
import { PageTitle } from '@/navigation/PageTitle';
import { hideSystemBars } from '@/platform/device';
import styles from './BrandingBanner.module.css';

interface Banner {
  type: string;
  /** The address of the picture, the video or the magazine, or the text itself. */
  name: string;
  /** The cover of a magazine. */
  thumbnail: string;
  /** Empty if no business is behind the banner. */
  businessId: string;
}

function bannerOf({ type, name, thumbnail, business_id }: Record<string, unknown>): Banner {
  // Zero, as a number or as text, becomes the empty id for which the Visit button and share test.
  // So 0 and '0' both end as no business, while '4' stays '4'.
  const businessId = numberOf(business_id) === 0 ? '' : textOf(business_id);
  return { type: textOf(type), name: textOf(name), thumbnail: textOf(thumbnail), businessId };
}

/** What the club promotes today: a picture, a video, a text or a magazine. */
export function BrandingBanner({ data }: { data: Record<string, unknown> }) {
  const banner = bannerOf(data);
  const { type, name, businessId } = banner;
  const isMagazine = type === 'magazine';
  const replace = useReplace();
  const close = useClose();
  useEscape(useOnTop(), () => close());
  useEffect(hideSystemBars, []);
  // Only an element so far: it mounts when replace puts it in the banner's place. A profile with
  // an empty id is never opened, as the Visit button is missing then.
  const visited = isMagazine ? (
    <MagazineDetails fileUrl={name} />
  ) : (
    <TabbedBusinessProfile isOtherUser businessId={businessId} />
  );
  return (
    <main className={`${styles.banner} ${type === 'video' ? styles.dark : ''}`}>
      <PageTitle className="visually-hidden">{label('app_str_bottombarbanner', 'Banner')}</PageTitle>
      <CloseButton className={styles.close} size={26} />
      <div className={styles.content}>
        <Content banner={banner} />
      </div>
      <div className={styles.buttons}>
        {!isMagazine && (
          <PillButton isFilled onClick={() => share(banner)}>
            {label('app_str_share_app', 'Share')}
          </PillButton>
        )}
        {(isMagazine || businessId !== '') && (
          <PillButton isFilled onClick={() => replace(visited)}>
            {label('app_str_visit', 'Visit')}
          </PillButton>
        )}
      </div>
    </main>
  );
}

/**
 * A magazine shows its cover, since its name is the address of the document itself. An unknown
 * type draws nothing and leaves the page with its buttons.
 */
function Content({ banner: { type, name, thumbnail } }: { banner: Banner }) {
  switch (type) {
    case 'image':
      return <Picture src={name} />;
    case 'magazine':
      return <Picture src={thumbnail} />;
    case 'video':
      return <VideoPlayer address={name} autoPlay />;
    case 'text':
      return <p className={styles.text}>{name}</p>;
    default:
      return null;
  }
}

/** Shares the business behind the banner, or what the banner says. */
async function share({ type, name, businessId }: Banner): Promise<void> {
  const invitation = label('app_str_share_content');
  try {
    // The business goes before the type: with an id, even a video or a text is shared by the
    // business's details, and nothing is shared if the reply has no data. Without an id, an image
    // falls through to the last branch, which passes on the invitation alone.
    if (businessId !== '') {
      const reply = await fetchOrTell(() => ask(getBusinessDetails, { business_id: businessId }));
      if (reply?.data) await ShareData.shareBrandingBanner(reply.data, textOf(reply.data.name));
    } else if (type === 'video' || type === 'text') await ShareData.share({ text: `${name} \n\n${invitation}` });
    else await ShareData.shareExtendedProfile(invitation, '');
  } catch (error) {
    // The shares above are awaited so that their failures arrive here too.
    MyApp.showFailure(error);
  }
}
