import { detailsLink } from '@/core/dynamicLinks';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { ShareData } from '@/core/ShareData';

export interface SharedTemplate {
  /** "-1" if the member chose none. */
  templateId: string;
  templateFileName: string;
  /** The last category that a template was chosen from, if any. */
  categoryName: string;
  groupId: number;
}

/** Returns the words that come with the link. */
function invitation(categoryName: string): string {
  const name = globals.userName ?? '';
  const kind = categoryName || globals.app_name;
  return globals.currentLangCode === 'hi'
    ? `${name} ने यह ${kind} का यह टेम्पलेट आपके लिए शेयर किया है. निचे दिए गए लिंक पर टच करके आप भी अपने नाम और अपनी फ़ोटो के साथ ${kind} का ऐसा ही बैनर निः शुल्क बना सकते हैं.`
    : `${name} has shared this template of ${kind} for you. By touching on the link given below, you can also make a similar banner of ${kind} with your name and your photo for free.`;
}

function closingText(): string {
  const createdWith = `I have created post using ${label('app_str_appname')}`;
  return label('app_str_share_template_content') || label('app_str_share_content', createdWith);
}

/** Shares the picture, with a link that leads others to the editor with the same template. */
export async function shareQuote(picture: File, caption: string, template: SharedTemplate): Promise<void> {
  const { templateId, templateFileName, categoryName, groupId } = template;
  const more = { templateFileName, grpId: String(groupId), title: invitation(categoryName) };
  const link = await detailsLink('template', 'templateId', templateId, more);
  await ShareData.share({ files: [picture], subject: caption, text: `${caption}\n\n${link}\n${closingText()}` });
}
