import { fetchPicture } from '@/platform/pictureFiles';
import { openShareSheet, type Shared } from '@/platform/share';
import { generateDynamicLinks } from './dynamicLinks';
import { globals } from './globals';
import { label } from './LanguageLabels';
import { MyApp } from './MyApp';
import { textOf } from './record';

/** The fields of a business that a shared text needs, as the back end sends them. */
export interface SharedBusiness {
  business_slug?: unknown;
  owners?: readonly { name?: unknown }[] | null;
  parent_category_name?: unknown;
  rating?: { avg_rating?: unknown } | null;
  country_code?: unknown;
  mobile?: unknown;
  email?: unknown;
  website?: unknown;
  address?: unknown;
}

async function share(shared: Shared): Promise<void> {
  if (await openShareSheet(shared)) return;
  if (shared.text) {
    MyApp.showSuccess(label('app_str_share_copied', 'Copied. Paste it wherever you want to share it.'), 'toast');
  }
  if (shared.files?.length) {
    MyApp.showSuccess(label('app_str_share_downloaded', 'The picture is among your downloads.'), 'toast');
  }
}

/** Returns the phone number with its country's code, which some numbers have already. */
function telephone({ country_code, mobile }: SharedBusiness): string {
  const number = textOf(mobile);
  if (number === '' || number.includes('+')) return number;
  return textOf(country_code) === '' ? number : `${textOf(country_code)}-${number}`;
}

/** The lines about a business; one without a value is left out. */
function businessLines(business: SharedBusiness): string {
  const line = (before: string, value: string, after = '\n') => (value === '' ? '' : `${before}${value}${after}`);
  return [
    line('Owner: ', (business.owners ?? []).map(({ name }) => textOf(name)).join(', ')),
    line('\nCategory: ', textOf(business.parent_category_name)),
    line('Ratings: ', textOf(business.rating?.avg_rating), '/5\n'),
    line('Mobile: ', telephone(business)),
    line('Email: ', textOf(business.email)),
    line('Website: ', textOf(business.website).trim()),
    line('Address: ', textOf(business.address).trim(), '\n\n'),
  ].join('');
}

/** Shares texts, links and pictures through the system's share sheet. */
export const ShareData = {
  /** Shares a text or files for which none of the functions below is made. */
  share,

  sharePost: (title: string, link: string): Promise<void> => share({ text: `${title}\n${link}` }),

  shareExtendedProfile: (title: string, link: string): Promise<void> => share({ text: `${title}\n${link}` }),

  shareImageWithText: (image: File, title: string, link: string): Promise<void> =>
    share({ text: `${title}\n${link}`, files: [image] }),

  /** `reference` is an id that comes back as `reference_by` when somebody opens the link. */
  async shareBusinessProfile(business: SharedBusiness, name: string, reference: string): Promise<void> {
    const slug = encodeURIComponent(textOf(business.business_slug));
    const reference_by = encodeURIComponent(reference);
    const page = `${globals.web_url}home/business-detail/${slug}?businessName=${slug}&reference_by=${reference_by}`;
    const link = await generateDynamicLinks(
      `${globals.share_url}share?reopenUrl=${encodeURIComponent(page)}&businessName=${slug}&&reference_by=${reference_by}`,
    );
    const invitation = `${label('app_str_hi_check_out')}${name} \n\n${label('app_str_share_content')}`;
    await share({ text: `*${name}*\n\n${link}\n\n${businessLines(business)}\n${invitation}` });
  },

  async shareBrandingBanner(business: SharedBusiness, name: string): Promise<void> {
    const slug = encodeURIComponent(textOf(business.business_slug));
    const page = `${globals.web_url}home/business-detail/${slug}?lang=${globals.currentLangCode ?? ''}`;
    await share({ text: `*${name}*\n\n${page}\n\n${businessLines(business)}\n${label('app_str_share_content')}` });
  },

  urlToFile: fetchPicture,
};
