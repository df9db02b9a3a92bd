import { X } from 'lucide-react';
import type { ReactNode } from 'react';
import { IconButton } from '@/components/IconButton';
import { FilePick } from '@/components/picking/FilePick';
import { ImageSelection } from '@/components/picking/ImageSelection';
import { UploadBox } from '@/components/UploadBox';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { starred } from '@/core/starred';
import { lightHaptic } from '@/platform/device';
import { nameOf, type Paper, type Papers, type PaymentCollection, paperNames, type StepProps } from './draft';
import { Heading } from './parts';
import { SetupStep } from './SetupStep';
import styles from './setup.module.css';

interface BeneficiaryDocumentsProps extends StepProps {
  onPrevious: () => void;
  onNext: () => void;
}

const PAN_ENDINGS = ['.pdf', '.png', '.jpeg', '.jpg'];
const PROOF_ENDINGS = ['.pdf', '.xlsx', '.xls', '.doc', '.docx', '.ppt', '.pptx', '.txt'];

/** The third step: the papers of whoever gets the money. */
export function BeneficiaryDocuments({ value, onChange, onPrevious, onNext }: BeneficiaryDocumentsProps) {
  const keep = (name: keyof Papers) => (paper: Paper) => onChange({ [name]: paper });
  const pickPicture = (name: keyof Papers) => new ImageSelection(keep(name)).pickImage();
  const pickFile = (name: keyof Papers, endings: readonly string[], refusal: string) =>
    new FilePick((_, file) => keep(name)(file)).pickWithEnding(endings, refusal);
  const names = paperNames();

  function goOn(): void {
    const missing = missingPaper(value);
    if (missing) {
      MyApp.showSnackBar(missing);
      void lightHaptic();
    } else onNext();
  }
  return (
    <SetupStep onPrevious={onPrevious} nextText={label('app_str_collection_review', 'Review')} onNext={goOn}>
      <Heading text={label('app_str_beneficiary_documents', 'Beneficiary Documents')} />
      <h3>{starred(label('app_str_upload_beneficiary_aadhar_card', 'Upload Beneficiary Aadhar Card'))}</h3>
      <PaperField
        title={<h4>{starred(label('app_str_front_side', 'Front Side'))}</h4>}
        name={names.aadhar_frontside}
        paper={value.aadhar_frontside}
        onPick={() => pickPicture('aadhar_frontside')}
      />
      <PaperField
        title={<h4>{starred(label('app_str_back_side', 'Back Side'))}</h4>}
        name={names.aadhar_backside}
        paper={value.aadhar_backside}
        onPick={() => pickPicture('aadhar_backside')}
      />
      <PaperField
        title={<h3>{starred(label('app_str_upload_beneficiary_pan_card', 'Upload Beneficiary PAN Card'))}</h3>}
        name={names.pancard}
        paper={value.pancard}
        onPick={() =>
          pickFile('pancard', PAN_ENDINGS, label('app_str_document_kind', 'Files of this kind can’t be used here.'))
        }
      />
      <PaperField
        title={
          <div>
            <h3>{label('app_str_upload_organization_proof', 'Upload Organization Proof')}</h3>
            <p className={styles.about}>
              {label(
                'app_str_upload_one_legal_document',
                'Please upload one legal document of your organization/institution for better verification. For Ex. you can upload the Incorporation Certificate, Company Registration Document, GST Certificate, etc.',
              )}
            </p>
          </div>
        }
        name={names.organization_proof}
        paper={value.organization_proof}
        onPick={() =>
          pickFile(
            'organization_proof',
            PROOF_ENDINGS,
            label(
              'app_str_organization_proof_format',
              'Organization proof should be PDF, XLSX, XLS, DOC, DOCX, PPT, PPTX, TXT format only.',
            ),
          )
        }
        onRemove={() => onChange({ organization_proof: '' })}
      />
    </SetupStep>
  );
}

function missingPaper({ aadhar_frontside, aadhar_backside, pancard }: PaymentCollection): string {
  if (aadhar_frontside === '') {
    return label('app_str_please_upload_aadhar_image_front_side', 'Please upload aadhar image of front side.');
  }
  if (aadhar_backside === '') {
    return label('app_str_please_upload_aadhar_image_back_side', 'Please upload aadhar image of back side.');
  }
  if (pancard !== '') return '';
  return label('app_str_please_upload_pan_image_font_side', 'Please upload pan image of font side.');
}

interface PaperFieldProps {
  title: ReactNode;
  /** Tells screen readers which document the buttons are about. */
  name: string;
  paper: Paper;
  onPick: () => unknown;
  /** For a document that can be left out. */
  onRemove?: () => void;
}

function PaperField({ title, name, paper, onPick, onRemove }: PaperFieldProps) {
  return (
    <div className={styles.paper}>
      {title}
      {paper !== '' && (
        <p className={styles.file}>
          <span>{nameOf(paper)}</span>
          {onRemove && (
            <IconButton name={`${label('app_str_remove', 'Remove')}: ${name}`} onClick={onRemove}>
              <X size={20} />
            </IconButton>
          )}
        </p>
      )}
      <UploadImageButton name={name} onClick={onPick} />
    </div>
  );
}

function UploadImageButton({ name, onClick }: { name: string; onClick: () => unknown }) {
  const text = label('app_str_click_to_upload_image', 'Click here to upload');
  return (
    <UploadBox aria-label={`${text}: ${name}`} onClick={() => void onClick()}>
      {text}
    </UploadBox>
  );
}
