import { type Language, languageOf } from './language';
import { escaped, html } from './markup';

type Page = Record<Language, [title: string, ...paragraphs: string[]]>;

/** The club's web pages that the app links to, and that of a partner. */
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
      'आप जब चाहें क्लब छोड़ सकते हैं। तब आपका खाता हटा दिया जाता है।',
    ],
    gu: [
      'નિયમો અને શરતો',
      'આ ક્લબ સભ્યો અને તેમના પરિવારો માટે છે. તમારા સાચા નામ અને ચાલુ મોબાઇલ નંબરથી જોડાઓ, અને તમારો પાસવર્ડ કોઈને ન જણાવો.',
      'તમે જે પોસ્ટ કરો છો તે તમારું જ રહે છે. જે શેર કરવાનો તમને અધિકાર હોય તે જ પોસ્ટ કરો; બીજાને દુઃખ પહોંચાડે કે ગેરમાર્ગે દોરે તેવી પોસ્ટ કાઢી નાખવામાં આવે છે.',
      'સભ્યો વચ્ચેની ખરીદી અને વેચાણ તેમની પોતાની બાબત છે. વસ્તુઓ, સેવાઓ કે ચુકવણી માટે ક્લબ જવાબદાર નથી.',
      'તમે ગમે ત્યારે ક્લબ છોડી શકો છો. ત્યારે તમારું ખાતું કાઢી નાખવામાં આવે છે.',
    ],
  },
  'privacy-policy': {
    en: [
      'Privacy policy',
      'We keep what you tell us: your name, your number, your profile, and what you post.',
      'Other members see of your profile what you allow in your settings.',
      'Your location is used to find what is near you.',
      'When you delete your account, your profile and your business are deleted with it. What you have posted stays, without your name.',
    ],
    hi: [
      'गोपनीयता नीति',
      'हम वही रखते हैं जो आप हमें बताते हैं: आपका नाम, आपका नंबर, आपकी प्रोफ़ाइल और आपकी पोस्ट।',
      'दूसरे सदस्य आपकी प्रोफ़ाइल में वही देखते हैं जिसकी अनुमति आप सेटिंग में देते हैं।',
      'आपके आसपास की चीज़ें खोजने के लिए आपके स्थान का उपयोग होता है।',
      'खाता हटाने पर आपकी प्रोफ़ाइल और आपका व्यवसाय भी हट जाते हैं। आपने जो पोस्ट किया है, वह आपके नाम के बिना बना रहता है।',
    ],
    gu: [
      'ગોપનીયતા નીતિ',
      'તમે અમને જે જણાવો છો તે જ અમે રાખીએ છીએ: તમારું નામ, તમારો નંબર, તમારી પ્રોફાઇલ અને તમારી પોસ્ટ.',
      'તમે સેટિંગમાં જેની મંજૂરી આપો તે જ બીજા સભ્યો તમારી પ્રોફાઇલમાં જુએ છે.',
      'તમારી આસપાસ શું છે તે શોધવા માટે તમારા સ્થાનનો ઉપયોગ થાય છે.',
      'ખાતું કાઢી નાખવાથી તમારી પ્રોફાઇલ અને તમારો વ્યવસાય પણ નીકળી જાય છે. તમે જે પોસ્ટ કર્યું છે તે તમારા નામ વગર રહે છે.',
    ],
  },
  'payment/success': {
    en: ['Payment', 'The app tells you what became of your payment. You can close this window.'],
    hi: ['भुगतान', 'आपके भुगतान का क्या हुआ, यह ऐप में दिखेगा। आप यह विंडो बंद कर सकते हैं।'],
    gu: ['ચુકવણી', 'તમારી ચુકવણીનું શું થયું તે ઍપમાં દેખાશે. તમે આ વિન્ડો બંધ કરી શકો છો.'],
  },
  'win-compete': {
    en: ['Competition', 'This page stands in for the partner’s, which would register you with these details:'],
    hi: ['प्रतियोगिता', 'यह पेज सहयोगी की वेबसाइट की जगह है। वहाँ इस जानकारी से आपका पंजीकरण होता:'],
    gu: ['સ્પર્ધા', 'આ પેજ ભાગીદારની વેબસાઇટની જગ્યાએ છે. ત્યાં આ માહિતીથી તમારી નોંધણી થાત:'],
  },
};

/** The titles of values that a link can have, by their names. */
const DETAILS: Record<string, Record<Language, string>> = {
  name: { en: 'Name', hi: 'नाम', gu: 'નામ' },
  email: { en: 'E-mail', hi: 'ई-मेल', gu: 'ઈ-મેલ' },
  mobile: { en: 'Mobile number', hi: 'मोबाइल नंबर', gu: 'મોબાઇલ નંબર' },
  source: { en: 'Sent by', hi: 'भेजने वाला ऐप', gu: 'મોકલનાર ઍપ' },
};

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
