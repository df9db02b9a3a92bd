/*
 * Texts for finding blood donors, contacting them and inviting others to become one. An entry
 * holds Hindi first and Gujarati second; the invitation adds English as a third. The position
 * alone tells the languages apart, so the order has to stay.
 */
import type { Labels } from '.';

/**
 * The request for blood is a template: {name}, {group} and {app} are to be replaced, and must keep
 * the same spelling in both languages. Its line breaks and the asterisks around {app} are part of
 * the message. The invitation has no placeholders: it spells out the app's name, so a new name has
 * to be entered in all three of its languages.
 */
export const labels: Labels = {
  // The list
  app_str_blood_donor_not_found: ['कोई रक्तदाता नहीं मिला!', 'કોઈ રક્તદાતા મળ્યા નથી!'],
  app_str_try_other_donors: ['कोई दूसरा शहर या रक्त समूह चुनें', 'બીજું શહેર અથવા બ્લડ ગ્રૂપ પસંદ કરો'],
  app_str_user_blood_group_alert: [
    'हम आपको आपके रक्त समूह के अनुसार रक्तदाताओं की सूची दिखा सकते हैं। आपने अभी तक अपनी प्रोफ़ाइल में रक्त समूह नहीं भरा है।',
    'અમે તમારા બ્લડ ગ્રૂપ પ્રમાણે રક્તદાતાઓની યાદી બતાવી શકીએ છીએ. તમે હજી તમારી પ્રોફાઇલમાં બ્લડ ગ્રૂપ ભર્યું નથી.',
  ],
  app_str_update_blood_group: ['रक्त समूह अपडेट करें', 'બ્લડ ગ્રૂપ અપડેટ કરો'],
  app_str_ask_for_blood: [
    'मैं {name} हूँ और मुझे रक्त समूह {group} की तलाश है।\nआपका संपर्क मुझे *{app}* पर मिला।\nधन्यवाद।',
    'હું {name} છું અને મને {group} બ્લડ ગ્રૂપની જરૂર છે.\nતમારો સંપર્ક મને *{app}* પરથી મળ્યો.\nઆભાર.',
  ],

  // A donor
  app_str_blood_donor: ['रक्तदाता', 'રક્તદાતા'],
  app_str_chat: ['चैट', 'ચૅટ'],
  app_str_no_longer_blood_donor: ['यह सदस्य अब रक्तदान नहीं करते।', 'આ સભ્ય હવે રક્તદાન કરતા નથી.'],
  app_str_user_id: ['सदस्य ID', 'સભ્ય ID'],
  app_str_blood_card_quote: [
    'समाज के प्रत्येक ज़रूरतमंद को रक्तदान हेतु मैं बना रक्तवीर',
    'સમાજના દરેક જરૂરિયાતમંદની મદદ માટે હું છું રક્તવીર',
  ],
  app_str_become_blood_donor: [
    'दुनिया में वर्णक समाज का सबसे बड़ा ऐप Varnaks Club आ गया है। मेरी तरह आप भी जुड़ें और वर्णक समाज के सबसे बड़े ऑनलाइन मंच पर रक्तदाता बनें',
    'દુનિયામાં વર્ણક સમાજની સૌથી મોટી ઍપ Varnaks Club આવી ગઈ છે. મારી જેમ તમે પણ જોડાઓ અને વર્ણક સમાજના સૌથી મોટા ઑનલાઇન મંચ પર રક્તદાતા બનો',
    "The world's largest app for Varnak Community has arrived as Varnaks Club, like me you too join and become blood donor on the most prominent online platform of Varnaks",
  ],
};
