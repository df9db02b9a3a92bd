import { useRef } from 'react';
import { useCutNotice } from '@/components/fields';
import { label } from '@/core/LanguageLabels';
import type { Layer } from './draft';
import { fontOf } from './fonts';
import { Movable } from './Movable';
import styles from './TextLayer.module.css';

interface TextLayerProps {
  layer: Layer;
  /** Counted from 0. */
  index: number;
  /** The style panel is open, and changes this one. */
  isStyled: boolean;
  onChange: (changes: Partial<Layer>) => void;
  /** The member has begun to write or to move it. */
  onTouch: () => void;
}

const LONGEST = 500;

/** Where each layer stands at first, from the picture's top. */
const TOPS = [15, 65, 95, 135];

/**
 * A text that is written right on the picture. What is seen is an ordinary text, of which a picture can be made;
 * the field over it has the caret and the hint.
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
      // It may become a move, which neither selects nor writes: only a tap does.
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
