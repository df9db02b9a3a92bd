/**
 * Holds the extra texts and videos that the extended view of a place shows, looked up by the
 * place's id. A Text is a pair told apart by position alone: first the title, then the
 * description. Translated bundles one pair for each of three languages, and knowMore and custom
 * are lists of such bundles. The place's own descriptions in Hindi and Gujarati stand apart in
 * translated, without titles. An id with no entry gives undefined.
 */
type Text = [title: string, description: string];

/**
 * All three languages are required, so a section in English alone does not compile. The titles are
 * plain text, while the descriptions hold HTML.
 */
interface Translated {
  english: Text;
  hindi: Text;
  gujarati: Text;
}

export interface Video {
  id: number;
  title: string;
  description: string;
  /**
   * A day written out for display. Compared as text, '30 November 2025' would count as later than
   * '2 May 2026', so don't sort by it.
   */
  created_at: string;
}

interface Sections {
  /** Null if the back end can't tell them. */
  videos?: Video[] | null;
  knowMore?: Translated[];
  custom?: Translated[];
  /**
   * Left out for place 2005, where it reads as undefined: test whether it is true rather than
   * compare it with false.
   */
  hasNeighbours?: boolean;
  /** The place's own descriptions in other languages. */
  translated?: Record<'hindi' | 'gujarati', [description: string, short_description: string]>;
}

/** What the extended view of a place shows beyond its record, by the place's id. */
export const SECTIONS: Record<number, Sections> = {
  2001: {
    videos: [
      {
        id: 1,
        title: 'A walk at sunrise',
        description: '<p>From the old bridge to the gardens.</p>',
        created_at: '2 May 2026',
      },
      {
        id: 2,
        title: 'The flower garden',
        description: '<p>What blooms in <b>January</b>.</p>',
        created_at: '14 January 2026',
      },
      { id: 3, title: 'How the banks were built', description: '', created_at: '30 November 2025' },
    ],
    knowMore: [
      {
        english: [
          'Getting there',
          '<p>Bus 42 stops at the west gate. <a href="https://riverfront.example/routes">All routes</a></p>',
        ],
        hindi: [
          'कैसे पहुँचें',
          '<p>बस 42 पश्चिमी द्वार पर रुकती है। <a href="https://riverfront.example/routes">सभी मार्ग</a></p>',
        ],
        gujarati: [
          'કેવી રીતે પહોંચવું',
          '<p>બસ 42 પશ્ચિમ દરવાજે ઊભી રહે છે. <a href="https://riverfront.example/routes">બધા રૂટ</a></p>',
        ],
      },
      {
        english: ['History', '<p>The walks were opened in 2012, after seven years of work.</p>'],
        hindi: ['इतिहास', '<p>सात साल के काम के बाद यह 2012 में खुला।</p>'],
        gujarati: ['ઇતિહાસ', '<p>સાત વર્ષના કામ પછી તે 2012માં ખૂલ્યું.</p>'],
      },
    ],
    custom: [
      {
        english: ['Opening hours', '<p>Every day from 5:00 AM to 10:00 PM</p>'],
        hindi: ['खुलने का समय', '<p>हर दिन सुबह 5 बजे से रात 10 बजे तक</p>'],
        gujarati: ['ખૂલવાનો સમય', '<p>દરરોજ સવારે 5થી રાત્રે 10 વાગ્યા સુધી</p>'],
      },
    ],
    hasNeighbours: true,
    translated: {
      hindi: [
        '<p>नदी के दोनों किनारों पर ग्यारह किलोमीटर के बाग़ और रास्ते।</p>',
        '<p>नदी के किनारे बाग़ और रास्ते, <b>सुबह पाँच बजे से खुले</b>।</p>',
      ],
      gujarati: [
        '<p>નદીના બંને કિનારે અગિયાર કિલોમીટરના બગીચા અને રસ્તા.</p>',
        '<p>નદીકિનારે બગીચા અને રસ્તા, <b>સવારે પાંચ વાગ્યાથી ખુલ્લા</b>.</p>',
      ],
    },
  },
  2005: {
    videos: null,
    knowMore: [
      {
        english: ['Becoming a member', '<p>Bring a photo and a proof of your address.</p>'],
        hindi: ['सदस्य कैसे बनें', '<p>एक फ़ोटो और पते का प्रमाण साथ लाएँ।</p>'],
        gujarati: ['સભ્ય કેવી રીતે બનવું', '<p>એક ફોટો અને સરનામાનો પુરાવો સાથે લાવો.</p>'],
      },
    ],
  },
};
