import { PillButton } from '@/components/PillButton';
import { MyApp } from '@/core/MyApp';
import { openAppSettings } from './appSettings';
import { addToCalendar } from './calendar';
import { heavyHaptic, holdLandscape, lightHaptic, mediumHaptic, strongHaptic } from './device';
import { openDirections } from './directions';
import { callNumber, openWhatsApp } from './phoneNumbers';
import { takePhoto } from './photos';
import { openShareSheet } from './share';

const tomorrow = () => new Date(Date.now() + 24 * 3_600_000);

/** Services that can only be tried on a real device. */
const services: Record<string, () => unknown> = {
  openDirections: () => openDirections({ latitude: 23.0606, longitude: 72.5804 }),
  callNumber: () => callNumber('+91', '98765 43210'),
  openWhatsApp: () => openWhatsApp('+91', '98765 43210', 'Tea & cake?'),
  addToCalendar: () => addToCalendar({ title: 'Spring fair', location: 'River ground', start: tomorrow() }),
  'openShareSheet, no text': () => openShareSheet({ files: [new File(['<svg/>'], 'card.svg')] }),
  'takePhoto, full quality': () => takePhoto('camera', { quality: 100 }),
  'holdLandscape, 5 s': () => void setTimeout(holdLandscape(), 5000),
  openAppSettings,
  lightHaptic,
  mediumHaptic,
  heavyHaptic,
  strongHaptic,
};

export const gallery = {
  'Device services': () => (
    <div style={{ display: 'flex', flexWrap: 'wrap', gap: 8, padding: 16 }}>
      {Object.entries(services).map(([name, run]) => (
        <PillButton
          key={name}
          onClick={async () => MyApp.showToast(`${name}: ${JSON.stringify(await run()) ?? 'done'}`)}
        >
          {name}
        </PillButton>
      ))}
    </div>
  ),
};
