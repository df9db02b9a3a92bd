/*
 * The stored business id decides which of three screens appears: an empty one while the id is
 * being read, the scanner alone for a member without a business, or tabs that put the member's own
 * card beside the scanner. Both ways to the scanner use the same component, which hands each
 * scanned text to `businessOfCode` and opens the profile of the business found there.
 */
import { Screen } from '@/components/Screen';
import { Tabs } from '@/components/Tabs';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { Pref, storedText } from '@/core/Pref';
import { TabbedBusinessProfile } from '@/features/business-profile';
import { useOpenPage } from '@/navigation/hooks';
import { strongHaptic } from '@/platform/device';
import { businessOfCode } from './businessOfCode';
import { MyQRCode } from './MyQRCode';
import person from './person.svg';
import { Scanner } from './Scanner';
import scan from './scan.svg';

/** The code of the member's business, and a scanner for those of others. Without a business, only the scanner. */
export function QRCodeMainPage() {
  const stored = useLoad('business', () => storedText(Pref.businessId));
  // Only null waits here. A plain test for a falsy value would also catch the case below and leave
  // members without a business on this screen.
  if (stored.data === null)
    return (
      <Screen title="" name={label('app_str_qr_code_title', 'QR CODE')}>
        {null}
      </Screen>
    );
  if (stored.data === '') {
    return (
      <Screen title={label('app_str_scan_title', 'SCAN')} fills>
        <BusinessScanner />
      </Screen>
    );
  }
  const title = label('app_str_qr_code_title', 'QR CODE');
  const tabs = [
    {
      id: 'code',
      title: label('app_str_my_code', 'My code'),
      icon: person,
      content: <MyQRCode businessId={stored.data} />,
    },
    { id: 'scan', title: label('app_str_scan', 'Scan'), icon: scan, content: <BusinessScanner /> },
  ];
  return (
    <Screen title={title} fills>
      <Tabs label={title} tabs={tabs} />
    </Screen>
  );
}

/** The scanner. It opens the business whose code it reads. */
function BusinessScanner() {
  const openPage = useOpenPage();
  function open(text: string): boolean {
    const business = businessOfCode(text);
    // False keeps the `Scanner` reading, so a text without a business id, such as an event pass,
    // is passed over.
    if (!business) return false;
    void strongHaptic();
    openPage(<TabbedBusinessProfile isOtherUser businessId={business.id} name={business.name} />);
    return true;
  }
  return <Scanner onText={open} />;
}
