/*
 * Draws one donor of the list with buttons to open their profile, call them, write to them on
 * WhatsApp or send them an e-mail, and also the shimmering rows shown in place of a list. The row
 * holds no state: each tap hands the donor, or just the e-mail address, to a helper that does the
 * work. A button appears only if the donor has the detail it needs.
 */
import { Droplet, Mail, Phone } from 'lucide-react';
import type { DonorData } from '@/api/bloodDonors';
import { Fact } from '@/components/Fact';
import { IconButton } from '@/components/IconButton';
import { Portrait } from '@/components/Portrait';
import { Bar, Circle, CustomShimmer, Gap, Row, repeat } from '@/components/placeholders/CustomShimmer';
import { RowButton } from '@/components/RowButton';
import { AssetPath } from '@/core/AssetPath';
import { CommonController } from '@/core/CommonController';
import { label } from '@/core/LanguageLabels';
import { openOrTell } from '@/core/openOrTell';
import { useStack } from '@/navigation/hooks';
import { callDonor, writeToDonor } from '../contact';
import styles from './DonorRow.module.css';
import { openDonor } from './openDonor';

/** A donor in the list, with the ways to reach them. */
export function DonorRow({ donor }: { donor: DonorData }) {
  // Read while rendering, as hooks can't be called from a click handler; the handler below then
  // passes the stack on to `openDonor`.
  const stack = useStack();
  // Empty strings decide what is drawn: without `phone` both the call and the WhatsApp button go,
  // without `email` only the mail button does. A donor with an empty `name` still gets a row that
  // can be tapped, under the general label.
  const { name, phone, email, blood_group, profile_url } = donor;
  return (
    <div className={styles.donor}>
      <Portrait src={profile_url} />
      <div className={styles.texts}>
        <RowButton className={styles.name} onClick={() => openDonor(stack, donor)}>
          {name || label('app_str_blood_donor', 'Blood Donor')}
        </RowButton>
        <Fact Icon={Droplet} text={blood_group} />
        {phone !== '' && (
          <button type="button" className={styles.phone} onClick={() => callDonor(donor)}>
            <Phone size={14} aria-hidden="true" />
            <span>{phone}</span>
          </button>
        )}
      </div>
      <div className={styles.buttons}>
        {phone !== '' && (
          <IconButton name={`WhatsApp: ${name}`} onClick={() => writeToDonor(donor)}>
            <img src={AssetPath.whatsapp} alt="" width={24} height={24} />
          </IconButton>
        )}
        {email !== '' && (
          <IconButton
            name={`${label('app_str_email', 'E-mail')}: ${name}`}
            onClick={() => openOrTell(CommonController.openMail(email))}
          >
            <Mail size={22} />
          </IconButton>
        )}
      </div>
    </div>
  );
}

/** Placeholder for a list of donors. */
export const LoadDonors = () => (
  <CustomShimmer>
    {repeat(8, (row) => (
      <Row key={row} height={98}>
        <Gap size={16} />
        <Circle size={50} />
        <Gap size={12} />
        <div style={{ display: 'grid', gap: 10 }}>
          <Bar width={120} height={16} />
          <Bar width={40} height={14} />
          <Bar width={90} height={14} />
        </div>
      </Row>
    ))}
  </CustomShimmer>
);
