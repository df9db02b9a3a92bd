import { FileUp, ImagePlus, X } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { CloseButton } from '@/components/CloseButton';
import { Fields, Form } from '@/components/Form';
import { ChosenField, DateField, LabelledField, SwitchRow } from '@/components/fields';
import { IconButton } from '@/components/IconButton';
import { PillButton } from '@/components/PillButton';
import { choosePhoto } from '@/components/picking/choosePhoto';
import { FilePick } from '@/components/picking/FilePick';
import { ImageSelection } from '@/components/picking/ImageSelection';
import { IN_ITS_SIZE } from '@/components/picking/pick';
import { SocialButton } from '@/components/SocialButton';
import { Sheet } from '@/components/sheets';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { today } from '@/core/dates';
import { label } from '@/core/LanguageLabels';
import { starred } from '@/core/starred';
import { useClose } from '@/navigation/hooks';
import { isIOS } from '@/platform/device';
import type { DocumentData } from './DocumentData';
import styles from './upload.module.css';

const LONGEST = 30;
const LAST_DAY = '2100-01-01';

/** The form for one document. It hands the document on, and closes. */
export function UploadDocumentWidget({ onSubmit }: { onSubmit: (document: DocumentData) => void }) {
  const close = useClose();
  const [name, setName] = useState('');
  const [description, setDescription] = useState('');
  const [cover, setCover] = useState<File | null>(null);
  const [file, setFile] = useState<File | null>(null);
  const [expiry, setExpiry] = useState('');
  const [isShown, setShown] = useState(false);
  useUnsavedChanges(name !== '' || description !== '' || cover !== null || file !== null);

  function submit(): void {
    onSubmit({ name, description, cover: cover!, file: file!, expiry, isShown });
    close();
  }
  const pickCover = () =>
    choosePhoto((photo) => {
      if (isIOS) setCover(photo);
      else void new ImageSelection(setCover).getPortraitImage(photo);
    }, IN_ITS_SIZE);
  const pickFile = () => new FilePick((_, picked) => setFile(picked)).pickCustomDocument();
  const nameHint = label('app_str_type_here_document_name', 'Type here document name');
  const descriptionHint = label('app_str_enter_description', 'Enter description');
  return (
    <Sheet label={label('app_str_new_doc', 'New Doc')}>
      <Form className={styles.form} onSubmit={submit}>
        <CloseButton />
        <Fields>
          <LabelledField
            labelText={starred(label('app_str_document_name', 'Document Name'))}
            hint={nameHint}
            value={name}
            onChange={setName}
            maxLength={LONGEST}
            customValidator={(typed) => typed.trim() === '' && nameHint}
          />
          <LabelledField
            labelText={starred(label('app_str_description', 'Description'))}
            hint={descriptionHint}
            value={description}
            onChange={setDescription}
            maxLength={LONGEST}
            customValidator={(typed) => typed.trim() === '' && descriptionHint}
          />
          <ChosenField
            title={label('app_str_cover_photo', 'Cover photo')}
            problem={!cover && label('app_str_please_upload_cover_photo', 'Please upload cover photo.')}
          >
            <Picked file={cover}>
              <PillButton Icon={ImagePlus} onClick={pickCover}>
                {label('app_str_choose_cover', 'Choose photo')}
              </PillButton>
            </Picked>
          </ChosenField>
          <ChosenField
            title={label('app_str_upload_file', 'Upload File')}
            problem={!file && label('app_please_upload_file', 'Please upload file.')}
          >
            <Picked file={file} onRemove={() => setFile(null)}>
              <PillButton Icon={FileUp} onClick={pickFile}>
                {label('app_str_choose_file', 'Choose File')}
              </PillButton>
            </Picked>
          </ChosenField>
          <DateField
            labelText={label('app_select_expiry_date', 'Select expiry date')}
            value={expiry}
            onChange={setExpiry}
            min={today()}
            max={LAST_DAY}
          />
          <SwitchRow text={label('app_str_show_to_others', 'Show to others ?')} isOn={isShown} onChange={setShown} />
          <SocialButton type="submit" text={label('app_str_submit_document', 'Submit Document')} />
        </Fields>
      </Form>
    </Sheet>
  );
}

interface PickedProps {
  file: File | null;
  onRemove?: () => void;
  children: ReactNode;
}

/** The button that picks a file, and below it what was picked. */
const Picked = ({ file, onRemove, children }: PickedProps) => (
  <>
    {children}
    <p className={styles.picked}>
      <span>{file?.name ?? label('app_str_file_not_selected', 'File not selected')}</span>
      {file && onRemove && (
        <IconButton name={label('app_str_remove_file', 'Remove file')} className={styles.remove} onClick={onRemove}>
          <X size={20} />
        </IconButton>
      )}
    </p>
  </>
);
