import { type Ref, useLayoutEffect, useRef } from 'react';
import { Picture } from '@/components/Picture';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import type { ShownDonor } from './BloodDonorProfile';
import styles from './BloodIdCard.module.css';

interface BloodIdCardProps {
  ref: Ref<HTMLDivElement>;
  donorId: string;
  donor: ShownDonor;
}

/** The height of the card's background, as a share of its width. */
const SHAPE = 240 / 460;

/** Makes the letters small enough for the card's background, which long names and phones with large letters exceed. */
function fitLetters({ style, offsetWidth, firstElementChild }: HTMLElement): void {
  for (let size = 1; size > 0.2; size -= 0.05) {
    style.setProperty('--letters', size.toFixed(2));
    if ((firstElementChild as HTMLElement).offsetHeight <= Math.ceil(offsetWidth * SHAPE)) return;
  }
}

/** The donor's card, on view and as the picture that is saved and shared. */
export function BloodIdCard({ ref, donorId, donor }: BloodIdCardProps) {
  const { name, blood_group, profile_url } = donor;
  const frame = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    const adapt = () => frame.current && fitLetters(frame.current);
    adapt();
    void document.fonts.ready.then(adapt);
  });
  return (
    <div ref={frame} className={styles.frame}>
      <div ref={ref} data-card className={styles.card} style={{ backgroundImage: `url("${AssetPath.blood_card}")` }}>
        <div className={styles.person}>
          <Picture src={profile_url} fallback={AssetPath.dummy_profile} />
          <p>{name}</p>
          <p>
            {label('app_str_user_id', 'User Id')} : {donorId}
          </p>
        </div>
        <div className={styles.panel}>
          <p>
            {label('app_str_full_name', 'Full Name')} : {name}
          </p>
          <p>
            {label('app_str_blood_group', 'Blood Group')} : {blood_group}
          </p>
          <p>{label('app_str_blood_card_quote', 'समाज के प्रत्येक जरुरतमंद को रक्तदान हेतु में बना रक्तवीर')}</p>
        </div>
      </div>
    </div>
  );
}
