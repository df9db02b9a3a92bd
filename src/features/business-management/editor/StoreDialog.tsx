import { useState } from 'react';
import type { OnlineStoreReq } from '@/api/businessManagement';
import { DialogCard } from '@/components/dialogs/DialogCard';
import { Form } from '@/components/Form';
import { EditBusinessStringTextField, type Option, SelectField } from '@/components/fields';
import { SocialButton } from '@/components/SocialButton';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import { linkProblem } from '@/core/linkProblem';
import { Validations } from '@/core/Validations';
import { useClose } from '@/navigation/hooks';
import styles from './rows.module.css';

interface StoreDialogProps {
  /** The kinds of store to choose from; the kind of a stored link can't be changed. */
  kinds: readonly Option[];
  link: OnlineStoreReq;
  /** Saves the link, and returns whether that worked. If not, the dialog stays as it is. */
  onSave: (link: OnlineStoreReq) => Promise<boolean>;
}

/** Asks for an online store that sells for the business, and for the address there. */
export function StoreDialog({ kinds, link, onSave }: StoreDialogProps) {
  const close = useClose();
  const [id, setId] = useState(link.id);
  const [url, setUrl] = useState(link.url);
  useUnsavedChanges(url !== link.url);
  const submit = async () => {
    if (await onSave({ id, url })) close();
  };
  return (
    <DialogCard title={label('app_str_new_online_store_title', 'Online store')}>
      <Form data-fields="filled" onSubmit={submit}>
        <SelectField
          labelText={label('app_str_store_name', 'Store Name')}
          options={kinds}
          value={id}
          onChange={setId}
          isEnabled={kinds.length > 1}
        />
        <div className={styles.address}>
          <EditBusinessStringTextField
            labelText={label('app_str_enter_url_here', 'Web address')}
            padding={0}
            value={url}
            onChange={setUrl}
            inputMode="url"
            customValidator={(address) => (address === '' ? Validations.validateURL.problem('') : linkProblem(address))}
          />
        </div>
        <SocialButton type="submit" text={label('app_str_save', 'Save')} />
      </Form>
    </DialogCard>
  );
}
