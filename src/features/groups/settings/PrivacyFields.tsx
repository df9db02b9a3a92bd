import { Info } from 'lucide-react';
import { SelectField, SwitchRow } from '@/components/fields';
import { label } from '@/core/LanguageLabels';
import type { GroupSettings, SettingsProps } from './groupSettings';
import styles from './settings.module.css';
import { TextField } from './TextField';

/** The fields for who can join the group, and who can post. A group that was private stays so. */
export function PrivacyFields({ value, onChange, wasPrivate }: SettingsProps & { wasPrivate?: boolean }) {
  return (
    <>
      <div>
        <SelectField
          labelText={label('app_str_privacy', 'Privacy')}
          options={[
            { value: 'Public', text: label('app_str_public1', 'Public') },
            { value: 'Private', text: label('app_str_private1', 'Private') },
          ]}
          value={value.groupPrivacy}
          onChange={(chosen) => onChange({ groupPrivacy: chosen as GroupSettings['groupPrivacy'] })}
          isEnabled={!wasPrivate}
        />
        <p className={styles.info}>
          <Info size={18} aria-hidden="true" />
          {label(
            'app_str_privacy_info',
            'If public, can change to private. But if Private, We can not change it to public.',
          )}
        </p>
      </div>
      {value.groupPrivacy === 'Private' && <PrivateRules value={value} onChange={onChange} />}
    </>
  );
}

function PrivateRules({ value, onChange }: SettingsProps) {
  return (
    <div>
      <SwitchRow
        text={label('app_str_join_request', 'Join Request')}
        note={label(
          'app_str_join_request_info',
          'Users will see the "Join" button at the group detail page if you enable this. Otherwise only invited users by admin will be able to join this group.',
        )}
        isOn={value.isJoinRequest}
        onChange={(isJoinRequest) => onChange({ isJoinRequest })}
      />
      <SwitchRow
        text={label('app_str_group_post_moderate', 'Group post Moderate')}
        note={label(
          'app_str_group_moderate_info',
          'If anyone posts in your group, then it will need to be reviewed by the group admin.',
        )}
        isOn={value.isPostModerate}
        onChange={(isPostModerate) => onChange({ isPostModerate })}
      />
      <SwitchRow
        text={label('app_str_group_document_request', 'Group document')}
        note={label('app_str_group_document_info', 'New members upload a document when they join.')}
        isOn={value.isGroupDocument}
        onChange={(isGroupDocument) => onChange({ isGroupDocument })}
      />
      <SwitchRow
        text={label('app_str_security_code', 'Security Code')}
        note={label(
          'app_str_security_code_alert',
          'If you enable this, users will only need to enter this code when joining the group.',
        )}
        isOn={value.isSecurityCode}
        onChange={(isSecurityCode) => onChange({ isSecurityCode, extraFieldLabel: '' })}
      />
      <p className={styles.whereCodeIs}>
        {label('app_str_check_security_code_from', 'You can check security code from about page.')}
      </p>
      {value.isSecurityCode && (
        <>
          <TextField
            labelText={label('app_str_add_extra_fields', 'Add Extra Fields')}
            hint={label('app_str_enter_extra_field_name', 'Enter label name for extra field')}
            value={value.extraFieldLabel}
            onChange={(extraFieldLabel) => onChange({ extraFieldLabel })}
          />
          <p className={styles.info}>
            {label(
              'app_str_extra_field_info',
              "If you want to get extra details from the new group joiners, you can enable this option. You can set that extra field's label whatever you want to. You can add labels Eg. 'Roll Number', 'Employee Id', 'Identification Number', Etc.",
            )}
          </p>
        </>
      )}
    </div>
  );
}
