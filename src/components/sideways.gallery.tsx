/*
 * Samples of rows that run sideways: one with more tiles than a phone is wide, one with two, and a
 * row of buttons.
 */
import { ButtonRow } from './ButtonRow';
import { PillButton } from './PillButton';
import { SidewaysRow } from './SidewaysRow';

/**
 * Numbered from 1, to show how far a row is scrolled. Ten tiles take 1200 pixels without gaps, two
 * take 240.
 */
const tiles = (count: number) =>
  Array.from({ length: count }, (_, index) => (
    <button
      type="button"
      key={String(index)}
      style={{ width: 120, height: 80, borderRadius: 14, background: 'var(--accent-soft)' }}
    >
      {index + 1}
    </button>
  ));

export const gallery = {
  'SidewaysRow: ten, and two that fit': () => (
    <>
      <SidewaysRow>{tiles(10)}</SidewaysRow>
      <SidewaysRow>{tiles(2)}</SidewaysRow>
    </>
  ),
  ButtonRow: () => (
    <ButtonRow>
      {['Enquiry', 'Directions', 'Rate', 'Report'].map((text) => (
        <PillButton key={text}>{text}</PillButton>
      ))}
    </ButtonRow>
  ),
};
