import type { Ref } from 'react';
import { useAppSize } from '@/components/useAppSize';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { changeLayer, type Draft } from './draft';
import type { TemplateLook } from './layout';
import { Names } from './Names';
import { PickedPhoto, QuotePortrait } from './Photos';
import styles from './Quote.module.css';
import { TemplatePicture } from './TemplatePicture';
import { TextLayer } from './TextLayer';

interface QuoteProps {
  /** The element of which the picture is made. */
  ref: Ref<HTMLDivElement>;
  /** The address of the template's picture. */
  template: string;
  look: TemplateLook;
  groupName: string;
  hasBadge: boolean;
  draft: Draft;
  onChange: (edit: (draft: Draft) => Draft) => void;
  /** The index of the text that is being styled; null for none. */
  styled: number | null;
  onTouch: (layer: number) => void;
}

/** The height of the app from which there is room for larger photos. */
const HIGH = 800;

/** The picture as it will be, to write on and to move things about. */
export function Quote(props: QuoteProps) {
  const { ref, template, look, groupName, hasBadge, draft, onChange, styled, onTouch } = props;
  const { width, height } = useAppSize();
  const photo = { width: width * (height > HIGH ? 0.25 : 0.2) };
  const move = (moved: Draft['moved']) => onChange((before) => ({ ...before, moved: { ...before.moved, ...moved } }));
  return (
    <div ref={ref} data-card className={styles.quote} style={{ height: height / 2 }}>
      <TemplatePicture key={template} address={template} />
      <div className={styles.footer} style={{ background: look.footer }} />
      {draft.layers.map((layer, index) => (
        <TextLayer
          // biome-ignore lint/suspicious/noArrayIndexKey: layers are only added
          key={index}
          layer={layer}
          index={index}
          isStyled={styled === index}
          onChange={(changes) => onChange((before) => changeLayer(before, index, changes))}
          onTouch={() => onTouch(index)}
        />
      ))}
      <Names look={look} groupName={groupName} moved={draft.moved} onMove={move} />
      {draft.photo && (
        <PickedPhoto
          photo={draft.photo}
          style={photo}
          place={draft.moved.photo}
          onMove={(place) => move({ photo: place })}
          onRemove={() => onChange((before) => ({ ...before, photo: null }))}
        />
      )}
      {draft.hasPortrait && (
        <QuotePortrait
          look={look}
          style={photo}
          onRemove={() => onChange((before) => ({ ...before, hasPortrait: false }))}
        />
      )}
      {hasBadge && <Badge />}
    </div>
  );
}

const Badge = () => (
  <div className={styles.badge}>
    <img src={AssetPath.app_logo} alt="" width={24} height={24} />
    {/* Part of the picture, not of the page: as small as a signature. */}
    <span style={{ fontSize: 7 }}>{label('app_str_appname', 'Varnaks Club')}</span>
  </div>
);
