import type { ReactNode } from 'react';
import { globals } from '@/core/globals';
import { isWebAddress } from '@/core/webAddress';
import { BloodDonateList, BloodDonorProfile } from '@/features/blood-donors';
import { FreeBusinessListingScreen } from '@/features/business-management';
import { MainExtendedViewScreen, TabbedBusinessProfile } from '@/features/business-profile';
import { DocumentDetailsScreen, ViewDocumentsPageUI } from '@/features/documents';
import { EventDetails } from '@/features/events';
import { ViewGroup } from '@/features/group-page';
import { JobDetailsScreenNew } from '@/features/jobs';
import { MagazineDetails } from '@/features/magazines';
import { NewsDetailsScreen } from '@/features/news';
import { SinglePostDetailsScreen } from '@/features/posts';
import { WriteQuote } from '@/features/quotes';
import { RewardsPage } from '@/features/rewards';
import { SurveyDetailsPage } from '@/features/surveys';
import { LinkWebview } from '.';

interface Target {
  /** The texts of which one must occur in the link. */
  markers: string[];
  /** Values that the link must carry. The first names the item, so it can't be empty. */
  needs?: string[];
  /** Returns the page. `value` returns one of the link's values, or "" for a missing one. */
  page: (value: (name: string) => string) => ReactNode;
}

const donors = (openBloodGroupUpdate: boolean) => (
  <BloodDonateList isFromDeepLink isFromGroup={false} openBloodGroupUpdate={openBloodGroupUpdate} groupId="" />
);

/** The order is part of the format: links hold several of these texts, and the first found decides. */
const targets: Target[] = [
  {
    markers: ['home/business-detail/'],
    needs: ['businessName'],
    page: (value) => (
      <TabbedBusinessProfile
        isOtherUser
        isDeepLink
        businessId={value('businessName')}
        name={value('businessName')}
        referenceBy={value('reference_by')}
      />
    ),
  },
  {
    // The address in a business's QR code, which phones open themselves when their camera reads it.
    markers: ['business_id='],
    needs: ['business_id'],
    page: (value) => <TabbedBusinessProfile isOtherUser businessId={value('business_id')} />,
  },
  {
    markers: ['document_file_url'],
    page: (value) => {
      const address = value('document_file_url');
      return (
        <ViewDocumentsPageUI
          documentUrl={isWebAddress(address) ? address : ''}
          documentType={value('document_file_type')}
          fileName={value('file_name')}
        />
      );
    },
  },
  {
    markers: ['post'],
    needs: ['postId'],
    page: (value) => <SinglePostDetailsScreen postId={value('postId')} siteId="" />,
  },
  {
    markers: ['place', 'person'],
    needs: ['businessName'],
    page: (value) => <MainExtendedViewScreen entityId={value('businessName')} isDeepLink />,
  },
  { markers: ['event'], needs: ['eventId'], page: (value) => <EventDetails eventId={value('eventId')} /> },
  {
    markers: ['job'],
    needs: ['jobId', 'userId'],
    page: (value) => <JobDetailsScreenNew jobId={value('jobId')} referenceBy={value('userId')} />,
  },
  {
    markers: ['template/details'],
    needs: ['templateId', 'templateFileName'],
    page: (value) => {
      const templateId = wholeNumber(value('templateId'));
      const groupId = wholeNumber(value('grpId') || '0');
      if (templateId === null || groupId === null) return null;
      return (
        <WriteQuote
          openingSource="deepLink"
          groupId={groupId}
          groupName={value('grpName') || undefined}
          templateId={templateId}
          templateFileName={value('templateFileName')}
          isPostModerate
        />
      );
    },
  },
  { markers: ['group'], needs: ['groupId', 'userId'], page: (value) => <ViewGroup groupId={value('groupId')} /> },
  { markers: ['news'], needs: ['newsId', 'userId'], page: (value) => <NewsDetailsScreen newsId={value('newsId')} /> },
  { markers: ['rewards'], needs: ['redeemOfferId'], page: () => <RewardsPage /> },
  { markers: ['register_business', 'home/add-business'], page: () => <FreeBusinessListingScreen /> },
  {
    markers: ['blood_donors'],
    needs: ['donorId'],
    page: (value) => <BloodDonorProfile donorId={value('donorId')} />,
  },
  { markers: ['blood_donor'], page: () => donors(false) },
  { markers: ['update_blood'], page: () => donors(true) },
  {
    markers: ['magazine'],
    needs: ['magazineId', 'userId'],
    page: (value) => <MagazineDetails magazineId={value('magazineId')} />,
  },
  {
    markers: ['document_details'],
    needs: ['documentId', 'userId'],
    page: (value) => <DocumentDetailsScreen documentId={value('documentId')} />,
  },
  {
    markers: ['survey/details'],
    needs: ['surveyId'],
    page: (value) => <SurveyDetailsPage surveyId={value('surveyId')} />,
  },
];

/** Returns what a link opens: the app's page that the link names, or else the web page behind it. */
export function pageOfLink(link: string): ReactNode {
  const page = pageNamedBy(link);
  if (page !== undefined) return page;
  // As browsers write the address, a host that only looks like another one can be told from it.
  return isWebAddress(link) ? <LinkWebview url={new URL(link).href} /> : null;
}

/** Returns the app's page that a link names. Null if the link lacks what the page needs, undefined if it names none. */
export function pageNamedBy(link: string): ReactNode | undefined {
  const target = targetIn(sharedFolder(link)) ?? targetIn(decoded(link));
  if (!target) return undefined;
  const values = valuesOf(link);
  const [id, ...others] = target.needs ?? [];
  if ((id && !values.get(id)) || others.some((name) => !values.has(name))) return null;
  return target.page((name) => values.get(name) ?? '');
}

const targetIn = (text: string) => targets.find(({ markers }) => markers.some((marker) => text.includes(marker)));

/**
 * Returns the folder of the page that one of the app's own share links names, or "" for any other link. Only the folder
 * tells the kind of page: members choose the rest, and a place called "post-office" is no post.
 */
function sharedFolder(link: string): string {
  if (!link.startsWith(globals.share_url)) return '';
  const page = valuesOf(link).get('reopenUrl') ?? '';
  const path = page.startsWith(globals.web_url) ? page.slice(globals.web_url.length).split(/[?&#]/)[0]! : '';
  return path.slice(0, path.lastIndexOf('/') + 1);
}

function valuesOf(link: string): Map<string, string> {
  const query = /\?([^#]*)/.exec(link)?.[1] ?? '';
  const values = new Map(new URLSearchParams(query));
  // The branding banner's link names its business in the path alone.
  const slug = /home\/business-detail\/([^/?#]+)\?lang=/.exec(link)?.[1];
  if (slug && !values.has('businessName')) values.set('businessName', decoded(slug));
  return values;
}

/** Decodes a text from a link. Where the text is no proper encoding, it stays as it is. */
function decoded(text: string): string {
  return text.replace(/(%[0-9a-f]{2})+/gi, (run) => {
    try {
      return decodeURIComponent(run);
    } catch {
      return run;
    }
  });
}

/** Returns the whole number that a text holds, or null for any other text. */
export function wholeNumber(text: string): number | null {
  return /^\s*[+-]?\d+\s*$/.test(text) ? Number(text) : null;
}
