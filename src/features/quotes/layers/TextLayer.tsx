import { useRef } from 'react';
import { useCutNotice } from '@/components/fields';
import { label } from '@/core/LanguageLabels';
import type { Layer } from './draft';
import { fontOf } from './fonts';
import { Movable } from './Movable';
import styles from './TextLayer.module.css';

interface TextLayerProps {
  layer: Layer;
  /** The text's place among all texts, from 0. */
  index: number;
  /** Whether the style panel is open for this text. */
  isStyled: boolean;
  onChange: (changes: Partial<Layer>) => void;
  /** Called when the member begins to write the text or to move it. */
  onTouch: () => void;
}

const LONGEST = 500;

/** Where each text stands at first, from the picture's top. */
const TOPS = [15, 65, 95, 135];

/**
 * A text that is written right on the picture. What one sees is an ordinary text, since a picture can be made of that.
 * The field above it only has the caret and the hint.
 */
export function TextLayer({ layer, index, isStyled, onChange, onTouch }: TextLayerProps) {
  const field = useRef<HTMLTextAreaElement>(null);
  useCutNotice(field, LONGEST);
  const { text, place, family, size, color, isBold, isItalic } = layer;
  const hint = label('app_str_add_your_text', 'Add Your Text Here');
  const look = {
    fontFamily: fontOf(family),
    fontSize: size,
    fontWeight: isBold ? 700 : 400,
    fontStyle: isItalic ? 'italic' : 'normal',
    color,
  };
  return (
    <Movable
      className={styles.layer}
      name={text || `${hint} ${index + 1}`}
      style={{ top: TOPS[index] }}
      place={place}
      onMove={(moved) => onChange({ place: moved })}
      onPointerDownCapture={onTouch}
      // A press may become a move, which neither selects nor writes: only a tap does that.
      onMouseDown={(event) => event.target !== document.activeElement && event.preventDefault()}
      onClick={() => field.current!.focus()}
    >
      <div className={styles.text} style={look} data-styled={isStyled}>
        <span aria-hidden="true" data-empty={text === ''}>
          {text || hint}
        </span>
        <textarea
          ref={field}
          // biome-ignore lint/a11y/noAutofocus: whoever adds a text goes on to write it
          autoFocus={index > 0}
          data-not-captured
          aria-label={`${hint} ${index + 1}`}
          placeholder={hint}
          value={text}
          maxLength={LONGEST}
          rows={1}
          autoCorrect="off"
          spellCheck={false}
          onFocus={onTouch}
          onChange={({ target }) => onChange({ text: target.value })}
        />
      </div>
    </Movable>
  );
}
