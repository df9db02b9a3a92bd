import { escaped, html } from './markup';

type Language = 'en' | 'hi';
type Page = Record<Language, [title: string, ...paragraphs: string[]]>;

/** The club's web pages that the app's links lead to, and the one of its partner. */
const pages: Record<string, Page> = {
  'terms-conditions': {
    en: [
      'Terms and conditions',
      'The club is for its members and their families. Join with your real name and a number that reaches you, and keep your password to yourself.',
      'What you post stays yours. Post only what you may share; what hurts or misleads others is taken down.',
      'Whatever members buy from one another is agreed between them. The club doesn’t answer for goods, services or payments.',
      'You can leave the club at any time. Your account is then deleted.',
    ],
    hi: [
      'नियम और शर्तें',
      'यह क्लब सदस्यों और उनके परिवारों के लिए है। अपने असली नाम और चालू मोबाइल नंबर से जुड़ें, और अपना पासवर्ड किसी को न बताएँ।',
      'आप जो पोस्ट करते हैं, वह आपका ही रहता है। वही पोस्ट करें जिसे साझा करने का आपको अधिकार है; दूसरों को ठेस पहुँचाने या भटकाने वाली पोस्ट हटा दी जाती हैं।',
      'सदस्यों के बीच की ख़रीद-बिक्री उनका आपसी मामला है। सामान, सेवाओं या भुगतान के लिए क्लब ज़िम्मेदार नहीं है।',
      'आप जब चाहें क्लब छोड़ सकते हैं। तब आपका खाता मिटा दिया जाता है।',
    ],
  },
  'privacy-policy': {
    en: [
      'Privacy policy',
      'We keep what you tell us: your name, your number, your profile, and what you post.',
      'Other members see of your profile what you allow in your settings.',
      'Your location is used to find what is near you.',
      'When you delete your account, your profile and your posts are deleted with it.',
    ],
    hi: [
      'गोपनीयता नीति',
      'हम वही रखते हैं जो आप हमें बताते हैं: आपका नाम, आपका नंबर, आपकी प्रोफ़ाइल और आपकी पोस्ट।',
      'दूसरे सदस्य आपकी प्रोफ़ाइल में वही देखते हैं जिसकी अनुमति आप सेटिंग में देते हैं।',
      'आपके आसपास की चीज़ें खोजने के लिए आपके स्थान का उपयोग होता है।',
      'खाता मिटाने पर आपकी प्रोफ़ाइल और आपकी पोस्ट भी मिट जाती हैं।',
    ],
  },
  'payment/success': {
    en: ['Payment', 'The app tells you what became of your payment. You can close this window.'],
    hi: ['भुगतान', 'आपके भुगतान का क्या हुआ, यह ऐप में दिखेगा। आप यह विंडो बंद कर सकते हैं।'],
  },
  'win-compete': {
    en: ['Competition', 'This page stands in for the partner’s, which would register you with these details:'],
    hi: ['प्रतियोगिता', 'यह पेज सहयोगी की वेबसाइट की जगह है। वहाँ इस जानकारी से आपका पंजीकरण होता:'],
  },
};

/** What a link can carry, by its name. */
const DETAILS: Record<string, Record<Language, string>> = {
  name: { en: 'Name', hi: 'नाम' },
  email: { en: 'E-mail', hi: 'ई-मेल' },
  mobile: { en: 'Mobile number', hi: 'मोबाइल नंबर' },
  source: { en: 'Sent by', hi: 'भेजने वाला ऐप' },
};

/** The app tells its language with every request, so a page that opens beside it in the browser knows it too. */
export const rememberLanguage = (language: string) => ({
  'set-cookie': `lang=${encodeURIComponent(language)}; Path=/`,
});

function languageOf({ headers }: Request): Language {
  const [, ofApp] = /\blang=(\w+)/.exec(headers.get('cookie') ?? '') ?? [];
  return /^(hi|gu|zv)/.test(ofApp ?? headers.get('accept-language') ?? '') ? 'hi' : 'en';
}

export function webPage(request: Request): Response | null {
  const { pathname, searchParams } = new URL(request.url);
  const name = pathname.replace(/^\/+|\.html$/g, '');
  if (!Object.hasOwn(pages, name)) return null;
  const language = languageOf(request);
  const [title, ...paragraphs] = pages[name]![language];
  const details = Object.entries(DETAILS).filter(([key]) => searchParams.get(key));
  return html(
    `<title>${title}</title><h1>${title}</h1>
    ${paragraphs.map((text) => `<p>${text}</p>`).join('')}
    <dl>${details
      .map(([key, texts]) => `<dt>${texts[language]}</dt><dd><b>${escaped(searchParams.get(key)!)}</b></dd>`)
      .join('')}</dl>`,
    language,
  );
}
