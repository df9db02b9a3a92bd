import type { Texts } from '.';

/** Of payments, collections of groups, and plans. */
export const payments = {
  'This group doesn’t collect money.': ['यह समूह पैसे नहीं जुटाता।', 'આ ગ્રૂપ પૈસા ઉઘરાવતું નથી.'],
  'This group doesn’t take this amount.': ['यह समूह यह राशि नहीं लेता।', 'આ ગ્રૂપ આ રકમ લેતું નથી.'],
  'The price of this event has changed.': ['इस कार्यक्रम का शुल्क बदल गया है।', 'આ કાર્યક્રમની ફી બદલાઈ ગઈ છે.'],
  'There is nothing to pay.': ['कोई भुगतान बाक़ी नहीं है।', 'કોઈ ચુકવણી બાકી નથી.'],
  'Your payment has arrived.': ['आपका भुगतान मिल गया है।', 'તમારી ચુકવણી મળી ગઈ છે.'],
  'Your payment has not arrived yet.': ['आपका भुगतान अभी नहीं मिला है।', 'તમારી ચુકવણી હજી મળી નથી.'],
  'Your payment has been noted.': ['आपका भुगतान दर्ज कर लिया गया है।', 'તમારી ચુકવણી નોંધી લીધી છે.'],
  'This order is unknown.': ['यह भुगतान नहीं मिला।', 'આ ચુકવણી મળી નથી.'],
  Pending: ['बाक़ी है', 'બાકી છે'],
  Paid: ['भुगतान हो गया', 'ચુકવણી થઈ ગઈ'],
  Failed: ['विफल', 'નિષ્ફળ'],
  Refunded: ['वापस किया गया', 'પરત કરવામાં આવી'],
  'Awaiting the bank': ['बैंक का इंतज़ार', 'બૅંકની રાહ જોવાય છે'],
  'Payment gateway': ['भुगतान गेटवे', 'ચુકવણી ગેટવે'],
  'This page stands in for the payment gateway. What you pay later arrives after a while.': [
    'यह पेज भुगतान गेटवे की जगह है। बाद में किया गया भुगतान थोड़ी देर में पहुँचता है।',
    'આ પેજ ચુકવણી ગેટવેની જગ્યાએ છે. પછીથી કરેલી ચુકવણી થોડી વારમાં પહોંચે છે.',
  ],
  Pay: ['भुगतान करें', 'ચુકવણી કરો'],
  'Pay later': ['बाद में भुगतान करें', 'પછીથી ચુકવણી કરો'],
  Decline: ['अस्वीकार करें', 'નકારો'],
  'to {name} ({upi})': ['{name} ({upi}) को', '{name} ({upi})ને'],
  'This page stands in for a UPI app. Choose how the payment ends.': [
    'यह पेज UPI ऐप की जगह है। चुनें कि भुगतान का क्या हो।',
    'આ પેજ UPI ઍપની જગ્યાએ છે. ચુકવણીનું શું થાય તે પસંદ કરો.',
  ],
  Submitted: ['भेजा गया', 'મોકલી દીધી'],
  Failure: ['विफल', 'નિષ્ફળ'],
  'Paid, but no response': ['भुगतान हुआ, पर जवाब नहीं आया', 'ચુકવણી થઈ, પણ જવાબ ન આવ્યો'],
  'The app is missing': ['ऐप नहीं है', 'ઍપ નથી'],
  Cancel: ['रद्द करें', 'રદ કરો'],
  'You can close this window.': ['आप यह विंडो बंद कर सकते हैं।', 'તમે આ વિન્ડો બંધ કરી શકો છો.'],

  'Please check the UPI id.': ['कृपया UPI ID जाँचें।', 'કૃપા કરીને UPI ID તપાસો.'],
  'Your collection has been sent for review.': [
    'आपका आवेदन जाँच के लिए भेज दिया गया है।',
    'તમારી અરજી તપાસ માટે મોકલી દીધી છે.',
  ],

  'You can’t choose this plan now.': ['आप अभी यह प्लान नहीं चुन सकते।', 'તમે હમણાં આ પ્લાન પસંદ કરી શકતા નથી.'],
  'You have no plan yet.': ['आपका अभी कोई प्लान नहीं है।', 'તમારો હજી કોઈ પ્લાન નથી.'],
  'Members keep the club running: its hall, its library and this app.': [
    'क्लब सदस्यों से ही चलता है: इसका हॉल, इसकी लाइब्रेरी और यह ऐप।',
    'ક્લબ સભ્યોથી જ ચાલે છે: તેનો હૉલ, તેની લાઇબ્રેરી અને આ ઍપ.',
  ],
  Silver: ['सिल्वर', 'સિલ્વર'],
  Gold: ['गोल्ड', 'ગોલ્ડ'],
  Platinum: ['प्लैटिनम', 'પ્લૅટિનમ'],
  'Silver membership': ['सिल्वर सदस्यता', 'સિલ્વર સભ્યપદ'],
  'Gold membership': ['गोल्ड सदस्यता', 'ગોલ્ડ સભ્યપદ'],
  'Platinum membership': ['प्लैटिनम सदस्यता', 'પ્લૅટિનમ સભ્યપદ'],
  'A year as a Silver member': ['एक साल की सिल्वर सदस्यता', 'એક વર્ષનું સિલ્વર સભ્યપદ'],
  'A year as a Gold member': ['एक साल की गोल्ड सदस्यता', 'એક વર્ષનું ગોલ્ડ સભ્યપદ'],
  'A year as a Platinum member': ['एक साल की प्लैटिनम सदस्यता', 'એક વર્ષનું પ્લૅટિનમ સભ્યપદ'],
} satisfies Texts;
