import { useState } from 'react';
import { ask, Refused } from '@/api/ask';
import { claimEntity } from '@/api/businesses';
import claimBusinessDocs from '@/components/dialogs/claimBusinessDocs.svg';
import { DialogCard } from '@/components/dialogs/DialogCard';
import { hasEnding } from '@/components/picking/hasEnding';
import { SocialButton } from '@/components/SocialButton';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { numberOf, textOf } from '@/core/record';
import { useClose } from '@/navigation/hooks';
import { chooseFile } from '@/platform/photos';
import styles from './ClaimBusiness.module.css';

const DOCUMENTS = ['.pdf', '.csv', '.doc', '.docx'];
const MOST_BYTES = 2_048_000;

interface ClaimBusinessProps {
  entityId: string;
  /** Called with the status and the message of the reply, also of a refusal. Not called if the upload fails. */
  onResult: (status: number, message: string) => void;
}

/** Claims a listed business with one document as the proof. */
export function ClaimBusiness({ entityId, onResult }: ClaimBusinessProps) {
  const close = useClose();
  const [proof, setProof] = useState<File | null>(null);

  async function browse(): Promise<void> {
    const file = await chooseFile(DOCUMENTS.join(','));
    if (!file) return;
    const problem = problemOf(file);
    MyApp.showSnackBar(problem);
    setProof(problem ? null : file);
  }

  /** Sends the claim. If the upload fails, the dialog stays with its document, so that it can be sent again. */
  const submit = (document: File) =>
    act(async () => {
      const reply = await ask(claimEntity, { entity_id: entityId, document }).catch(refusalIn);
      close();
      onResult(numberOf(reply.status), textOf(reply.message));
    });

  return (
    <DialogCard title={label('app_str_claim_this_business', 'Claim this business')}>
      <div className={styles.claim}>
        <img src={claimBusinessDocs} alt="" width={150} />
        <button type="button" className={styles.file} onClick={browse} data-autofocus>
          <span className={proof ? styles.name : styles.none} data-long={(proof?.name.length ?? 0) > 30 || undefined}>
            {proof?.name ?? label('app_str_choose_file', 'Choose File')}
          </span>
          <span className={styles.browse}>{label('app_str_browse', 'Browse')}</span>
        </button>
        <p>{label('app_str_claim_business_desc', 'Upload a document that shows that this business is yours.')}</p>
        <p className={styles.note}>
          {label('app_str_claim_business_file_size', 'PDF, CSV or Word document of at most 2 MB')}
        </p>
      </div>
      <SocialButton text={label('app_str_submit', 'Submit')} disabled={!proof} onClick={() => proof && submit(proof)} />
    </DialogCard>
  );
}

/** Returns the reply of a refusal, as that the club has the claim already. Throws other failures. */
function refusalIn(failure: unknown) {
  if (failure instanceof Refused) return failure.reply;
  throw failure;
}

function problemOf(file: File): string {
  if (!hasEnding(file, DOCUMENTS)) {
    return label('app_str_file_type_info', 'Please choose a PDF, CSV or Word document');
  }
  return file.size > MOST_BYTES ? label('app_str_filesize_info', 'The file must not be larger than 2 MB') : '';
}
