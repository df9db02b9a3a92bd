import { useEffect, useRef, useState } from 'react';
import { act } from '@/core/MyApp';
import { type CameraProblem, scanCodes } from '@/platform/codeScanner';
import { pictureUrl } from '../../../backend/pictures';
import { usePictureAddress } from '../pictures/usePictureAddress';
import { SocialButton } from '../SocialButton';
import { capture } from './capture';
import { QrCode } from './QrCode';

const row = { display: 'flex', alignItems: 'center', gap: 16, padding: 16 } as const;
const pass = '{"event_id":"12","user_id":"345"}';

/** A card, and the picture made of it. */
function Card({ photo }: { photo: string }) {
  const card = useRef<HTMLDivElement>(null);
  const [picture, setPicture] = useState<File | string>('');
  const address = usePictureAddress(picture);
  return (
    <>
      <div ref={card} style={{ ...row, position: 'relative', borderRadius: 24, background: 'var(--accent-soft)' }}>
        <img src={photo} alt="" width={64} height={64} style={{ borderRadius: '50%' }} />
        <p style={{ flex: 1 }}>
          <b>Asha Patel</b>
          <br />
          समाज के लिए रक्तदान
        </p>
        <QrCode text={pass} name="Pass" width={90} />
        <button type="button" data-not-captured style={{ position: 'absolute', top: 0, right: 8 }}>
          Close
        </button>
      </div>
      <SocialButton text="Capture" onClick={() => act(async () => setPicture(await capture(card.current!, 'card')))} />
      {address && <img src={address} alt="What was captured" style={{ width: '100%' }} />}
    </>
  );
}

/** Scans codes with the camera. Without one, send "A scanned code" from /dev/. */
function Scanner() {
  const video = useRef<HTMLVideoElement>(null);
  const [isOn, setOn] = useState(false);
  const [problem, setProblem] = useState<CameraProblem>();
  const [texts, setTexts] = useState<string[]>([]);
  useEffect(() => {
    if (isOn) return scanCodes(video.current!, (text) => setTexts((before) => [...before, text]), setProblem);
  }, [isOn]);
  return (
    <>
      {/* biome-ignore lint/a11y/useMediaCaption: the camera's picture has no sound */}
      <video ref={video} style={{ display: 'block', width: '100%', height: 240, background: '#000' }} />
      <SocialButton text={isOn ? 'Stop' : 'Scan'} onClick={() => setOn(!isOn)} />
      <output>{[problem, ...texts].filter(Boolean).join(' · ')}</output>
    </>
  );
}

export const gallery = {
  QrCode: () => (
    <div style={{ ...row, background: 'var(--primary)' }}>
      <QrCode text={pass} name="Pass" width={70} />
      <QrCode text={`https://example.com/business/patel-handlooms?business_id=1`} name="Business" width={160} />
    </div>
  ),
  capture: () => <Card photo={pictureUrl(location.origin, 'person', 'Asha Patel')} />,
  'capture, a picture is missing': () => <Card photo={`${location.origin}/files/nothing.svg`} />,
  scanCodes: () => <Scanner />,
};
