import { File as FileIcon, FileText } from 'lucide-react';
import type { ReactNode } from 'react';
import { Note } from '@/components/Note';
import { Screen } from '@/components/Screen';
import { Section } from '@/components/Section';
import { SocialButton } from '@/components/SocialButton';
import { TextButton } from '@/components/TextButton';
import { useStepStart } from '@/components/useStepStart';
import { label } from '@/core/LanguageLabels';
import { plain } from '@/core/starred';
import { nameOf, type PaymentCollection, paperNames, STEPS } from './draft';
import styles from './GroupPaymentReview.module.css';
import { PaperIcon, PaperPicture } from './papers';
import { Heading } from './parts';

interface GroupPaymentReviewProps {
  draft: PaymentCollection;
  /** Goes back to one of the `STEPS`. */
  onEdit: (step: number) => void;
  onSave: () => Promise<unknown>;
}

/** The last step: all that was entered, before it is sent. */
export function GroupPaymentReview({ draft, onEdit, onSave }: GroupPaymentReviewProps) {
  const start = useStepStart();
  const names = paperNames();
  return (
    <Screen
      title={label('app_str_payment_collection_details', 'Payment Collection Details')}
      footer={<SocialButton text={label('app_str_save_payment_details', 'Save Payment Details')} onClick={onSave} />}
    >
      <div ref={start} tabIndex={-1} className={styles.review}>
        <header>
          <Heading text={label('app_str_collection_review', 'Review')} />
          {!draft.is_payment_enable && (
            <Note>
              {label(
                'app_str_collection_off',
                'Payments are switched off: members of the group won’t be able to pay. You can switch them on in “Cause Details”.',
              )}
            </Note>
          )}
        </header>
        <Part
          title={label('app_str_cause_details', 'Cause Details')}
          onEdit={() => onEdit(STEPS.cause)}
          lines={[
            [
              label('app_str_enable_disable_payment', 'Enable/Disable payment'),
              draft.is_payment_enable
                ? label('app_str_collection_enabled', 'Enable')
                : label('app_str_collection_disabled', 'Disable'),
            ],
            [label('app_str_purpose_collecting_funds', 'Purpose of collecting funds'), draft.purpose],
            [label('app_str_minimum_payment_amount', 'Minimum Payment Amount'), draft.minimum_payment_amount || '-'],
            [label('app_str_maximum_payment_amount', 'Maximum Payment Amount'), draft.maximum_payment_amount || '-'],
            [label('app_str_default_payment_amount', 'Default Payment Amount'), draft.default_payments.join(', ')],
            [label('app_str_payment_button_name', 'Payment Button Name'), draft.payment_button_name],
          ]}
        />
        <Part
          title={label('app_str_authorized_person_details', 'Authorized Person Details')}
          onEdit={() => onEdit(STEPS.beneficiary)}
          lines={[
            [label('app_str_authorized_person_fname', "Authorized Person's First Name"), draft.authorized_person_fname],
            [
              label('app_str_authorized_person_lastname', "Authorized Person's Last Name"),
              draft.authorized_person_lname,
            ],
            [
              label('app_str_authorized_person_mobile_number', "Authorized Person's Mobile Number"),
              draft.authorized_person_mobile,
            ],
            [
              label('app_str_authorized_person_email_address', "Authorized person's email address"),
              draft.authorized_person_email,
            ],
            [
              label('app_str_authorized_person_aadhar_number', "Authorized Person's Aadhar Number"),
              draft.authorized_person_aadhar,
            ],
            [
              label('app_str_authorized_person_pan_number', "Authorized Person's PAN Number"),
              draft.authorized_person_panno,
            ],
            [
              label('app_str_authorized_person_pan_holder_number', "Authorized person's PAN holder name"),
              draft.pan_holder_name,
            ],
            [label('app_str_authorized_person_dob', "Authorized Person's Date of Birth"), draft.dateofbirth],
          ]}
        />
        <Part
          title={label('app_str_bank_details', 'Bank Details')}
          onEdit={() => onEdit(STEPS.beneficiary)}
          lines={[
            [label('app_str_bank_name', 'Bank Name'), draft.bank_name],
            [label('app_str_ifsc', 'IFSC'), draft.ifsc_code],
            [label('app_str_account_number', 'Account Number'), draft.account_no],
            [label('app_str_branch_name', 'Branch Name'), draft.branch_name],
            [label('app_str_account_type', 'Account Type'), draft.account_type],
            [plain(label('app_str_pincode', 'Pincode')), draft.pincode],
            [label('app_str_upi_id', 'UPI id'), draft.upiid],
          ]}
        />
        <Part
          title={label('app_str_documents_details', 'Documents Detail')}
          onEdit={() => onEdit(STEPS.documents)}
          lines={[
            [names.aadhar_frontside, <PaperPicture key="front" paper={draft.aadhar_frontside} />],
            [names.aadhar_backside, <PaperPicture key="back" paper={draft.aadhar_backside} />],
            [
              names.pancard,
              /\.pdf$/i.test(nameOf(draft.pancard)) ? (
                <PaperIcon key="pan" name={names.pancard} paper={draft.pancard} Icon={FileText} />
              ) : (
                <PaperPicture key="pan" paper={draft.pancard} />
              ),
            ],
            [
              names.organization_proof,
              draft.organization_proof === '' ? (
                label('app_str_organization_proof_missing', 'Not added organization proof')
              ) : (
                <PaperIcon
                  key="proof"
                  name={names.organization_proof}
                  paper={draft.organization_proof}
                  Icon={FileIcon}
                />
              ),
            ],
          ]}
        />
      </div>
    </Screen>
  );
}

interface PartProps {
  title: string;
  onEdit: () => void;
  lines: readonly (readonly [name: string, value: ReactNode])[];
}

function Part({ title, onEdit, lines }: PartProps) {
  const edit = label('app_str_edit_details', 'Edit Details');
  return (
    <Section
      title={`${title}\u00a0:`}
      action={
        <TextButton aria-label={`${edit}: ${title}`} onClick={onEdit}>
          {edit}
        </TextButton>
      }
    >
      <dl className={styles.lines}>
        {lines.map(([name, value]) => (
          <div key={name}>
            <dt>{name}</dt>
            <dd>{value}</dd>
          </div>
        ))}
      </dl>
    </Section>
  );
}
