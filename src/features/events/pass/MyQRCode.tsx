import { Save, Share2 } from 'lucide-react';
import { useRef } from 'react';
import { ask } from '@/api/ask';
import { generateQrCode } from '@/api/businesses';
import { CustomLinearLoading } from '@/components/CustomLinearLoading';
import { capture } from '@/components/codes/capture';
import { saveToPhotos } from '@/components/codes/saveToPhotos';
import { LoadedPage } from '@/components/LoadedPage';
import { PillButton } from '@/components/PillButton';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { act } from '@/core/MyApp';
import { forThisMember, memberValue } from '@/core/memberValue';
import { Pref, storedText } from '@/core/Pref';
import { textOf } from '@/core/record';
import { ShareData } from '@/core/ShareData';
import { refreshBusiness } from '@/features/dashboard/shared';
import { inTime } from '@/platform/pictureFiles';
import styles from './MyQRCode.module.css';
import { type BusinessCode, MyQrCodeCustom } from './MyQrCodeCustom';

/** The card as it was last loaded. The page shows it at once when it is opened again. */
const lastCode = memberValue<BusinessCode | null>(null);

async function loadCode(business_id: string): Promise<BusinessCode> {
  // Another device may have changed the name, which is about to be printed.
  await refreshBusiness().catch(() => {});
  const [{ data }, member, address] = await forThisMember(
    Promise.all([ask(generateQrCode, { business_id }), Pref.getUserData(), storedText(Pref.businessAddress)]),
  );
  await comes(data.url);
  const code = {
    business_id,
    address,
    name: textOf(member.business_name),
    photo: textOf(member.profile_pic_thumbnail),
    url: data.url,
  };
  lastCode.set(code);
  return code;
}

/** Waits for the picture of the code. Throws if it can't be loaded: without it there is no card to show. */
async function comes(address: string): Promise<void> {
  const picture = new Image();
  picture.src = address;
  await inTime(picture.decode());
}

/** The card with the code of the member's own business, to share or to save. */
export function MyQRCode({ businessId }: { businessId: string }) {
  const card = useRef<HTMLDivElement>(null);
  const page = useLoad(businessId, () => loadCode(businessId), {
    stored: async () => (lastCode.value?.business_id === businessId ? lastCode.value : null),
  });
  const share = () => act(async () => ShareData.share({ files: [await capture(card.current!, 'qrcode')] }));
  return (
    <LoadedPage page={page} placeholder={<CustomLinearLoading />}>
      {(code) => (
        <div className={styles.page}>
          <MyQrCodeCustom ref={card} code={code} />
          <div className={styles.actions}>
            <PillButton Icon={Share2} onClick={share}>
              {label('app_str_share_my_code', 'Share my code')}
            </PillButton>
            <PillButton Icon={Save} onClick={() => saveToPhotos(card.current!, 'qrcode')}>
              {label('app_str_save_to_photos', 'Save to photos')}
            </PillButton>
          </div>
        </div>
      )}
    </LoadedPage>
  );
}
