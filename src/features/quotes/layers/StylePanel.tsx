/*
 * Offers size, bold, italic, font and colour for one text of the quote and reports each choice as
 * a partial change. It keeps no state: the controls show the look they are given, so a choice
 * appears only after the parent has merged it and rendered again. In the editor, touching another
 * text therefore switches what the controls show and change.
 */
import { Bold, Check, Italic } from 'lucide-react';
import { SidewaysRow } from '@/components/SidewaysRow';
import { label } from '@/core/LanguageLabels';
import { lightHaptic } from '@/platform/device';
import type { TextLook } from './draft';
import { fontArray, fontOf } from './fonts';
import styles from './StylePanel.module.css';

interface StylePanelProps {
  look: TextLook;
  /**
   * Gets only the fields that change, such as { isBold: true }, so the caller must merge them into
   * the look and not replace it.
   */
  onChange: (changes: Partial<TextLook>) => void;
}

/**
 * Being a function, it looks up the labels at each render and not once when the module loads. Each
 * colour must occur once, as it serves as the key, and must be spelled as in the look, since the
 * tick compares plain text: '#FFFFFF' would not match '#ffffff'.
 */
const colours = (): [name: string, colour: string][] => [
  [label('app_str_colour_white', 'White'), '#ffffff'],
  [label('app_str_colour_black', 'Black'), '#000000'],
  [label('app_str_colour_grey', 'Grey'), '#757575'],
  [label('app_str_colour_yellow', 'Yellow'), '#ffd600'],
  [label('app_str_colour_orange', 'Orange'), '#ff8f00'],
  [label('app_str_colour_red', 'Red'), '#d50000'],
  [label('app_str_colour_pink', 'Pink'), '#f06292'],
  [label('app_str_colour_purple', 'Purple'), '#7b1fa2'],
  [label('app_str_colour_blue', 'Blue'), '#1565c0'],
  [label('app_str_colour_light_blue', 'Light blue'), '#4fc3f7'],
  [label('app_str_colour_green', 'Green'), '#2e7d32'],
  [label('app_str_colour_brown', 'Brown'), '#6d4c41'],
];

/** The panel for the style of the text that was touched last. */
export function StylePanel({ look, onChange }: StylePanelProps) {
  // The slider reports text, which is turned into a number before it becomes the size. TextLayer
  // hands it to React as a font size, where the number 24 means 24px, but the text '24' would get
  // no unit and have no effect.
  const { size, family, color, isBold, isItalic } = look;
  const sample = label('app_str_sample', 'Sample');
  // The change goes out without waiting for the vibration, whose result is ignored.
  function choose(font: TextLook['family']): void {
    void lightHaptic();
    onChange({ family: font });
  }
  return (
    <div>
      <div className={styles.size}>
        <input
          type="range"
          aria-label={label('app_str_editor_size', 'Size')}
          min={10}
          max={100}
          value={size}
          onChange={({ target }) => onChange({ size: Number(target.value) })}
        />
        <button
          type="button"
          aria-label={label('app_str_editor_bold', 'Bold')}
          aria-pressed={isBold}
          onClick={() => onChange({ isBold: !isBold })}
        >
          <Bold size={18} />
        </button>
        <button
          type="button"
          aria-label={label('app_str_editor_italic', 'Italic')}
          aria-pressed={isItalic}
          onClick={() => onChange({ isItalic: !isItalic })}
        >
          <Italic size={18} />
        </button>
      </div>
      <SidewaysRow className={styles.fonts}>
        {fontArray.map((font) => (
          <button
            key={font}
            type="button"
            style={{ fontFamily: fontOf(font) }}
            aria-label={`${sample}: ${font}`}
            aria-pressed={font === family}
            onClick={() => choose(font)}
          >
            {sample}
          </button>
        ))}
      </SidewaysRow>
      <fieldset className={styles.colours}>
        <legend className="visually-hidden">{label('app_str_editor_text_colour', 'Text colour')}</legend>
        {colours().map(([name, colour]) => (
          <button
            key={colour}
            type="button"
            style={{ background: colour }}
            aria-label={name}
            aria-pressed={colour === color}
            onClick={() => onChange({ color: colour })}
          >
            {colour === color && <Check size={18} />}
          </button>
        ))}
      </fieldset>
    </div>
  );
}
