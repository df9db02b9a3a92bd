import type { Labels } from '.';

export const labels: Labels = {
  // The list
  app_str_blood_donor_not_found: ['कोई रक्तदाता नहीं मिला!', ''],
  app_str_try_other_donors: ['कोई दूसरा शहर या रक्त समूह चुनें', ''],
  app_str_user_blood_group_alert: [
    'हम आपको आपके रक्त समूह के अनुसार रक्तदाताओं की सूची दिखा सकते हैं। आपने अभी तक अपनी प्रोफ़ाइल में रक्त समूह नहीं भरा है।',
    '',
  ],
  app_str_update_blood_group: ['रक्त समूह अपडेट करें', ''],
  app_str_ask_for_blood: ['मैं {name} हूँ और मुझे रक्त समूह {group} की तलाश है।\nआपका संपर्क मुझे *{app}* पर मिला।\nधन्यवाद।', ''],

  // A donor
  app_str_blood_donor: ['रक्तदाता', ''],
  app_str_chat: ['चैट', ''],
  app_str_user_id: ['यूज़र आईडी', ''],
  app_str_blood_card_quote: ['समाज के प्रत्येक जरुरतमंद को रक्तदान हेतु में बना रक्तवीर', ''],
  app_str_become_blood_donor: [
    'वर्णक समाज का दुनिया का सबसे बड़ा ऐप वर्णक्स क्लब आ गया है। मेरी तरह आप भी जुड़ें और वर्णक समाज के सबसे बड़े ऑनलाइन मंच पर रक्तदाता बनें',
    '',
    "The world's largest app for Varnak Community has arrived as Varnaks Club, like me you too join and become blood donor on the most prominent online platform of Varnaks",
  ],
};
