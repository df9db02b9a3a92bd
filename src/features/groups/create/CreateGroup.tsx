import { useState } from 'react';
import { ask } from '@/api/ask';
import { getSite } from '@/api/groups';
import { CoverPage } from '@/components/CoverPage';
import { Fields, Form } from '@/components/Form';
import { SocialButton } from '@/components/SocialButton';
import { useSendOnce } from '@/components/useSendOnce';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { starred } from '@/core/starred';
import { useClose, useOpenPage } from '@/navigation/hooks';
import { CategoryField, DescriptionField, IdCardSwitch } from '../settings/GeneralFields';
import { type GroupSettings, nameProblem } from '../settings/groupSettings';
import { PrivacyFields } from '../settings/PrivacyFields';
import { TextField } from '../settings/TextField';
import { AddCoverPhoto, type LastEntries } from './AddCoverPhoto';

const nothing: GroupSettings = {
  groupName: '',
  groupDescription: '',
  categoryId: '',
  groupPrivacy: 'Public',
  isIdCard: false,
  isJoinRequest: false,
  isPostModerate: false,
  isGroupDocument: false,
  isSecurityCode: false,
  extraFieldLabel: '',
};

/** The first page of creating a group: what it is and who may join. The second one adds its pictures and sends it. */
export function CreateGroup() {
  const openPage = useOpenPage();
  const close = useClose();
  const [group, setGroup] = useState(nothing);
  const [last, setLast] = useState<LastEntries>({ covers: [], logo: null, termsAccepted: false });
  const change = (changed: Partial<GroupSettings>) => setGroup((before) => ({ ...before, ...changed }));
  const fields = { value: group, onChange: change };
  useUnsavedChanges(group !== nothing);

  const sendOnce = useSendOnce('', async (id) => (await ask(getSite, { id })).data.name);

  const enterLast = (changed: Partial<LastEntries>) => setLast((before) => ({ ...before, ...changed }));

  const goOn = () =>
    openPage<'done'>(<AddCoverPhoto {...{ group, sendOnce }} entered={last} onEnter={enterLast} />, {
      callback: (result) => result && close(),
    });

  return (
    <CoverPage
      title={label('app_str_create_group', 'Create Group')}
      cover={<img src={AssetPath.group_default} alt="" />}
      coverHeight={200}
    >
      <Form onSubmit={goOn}>
        <Fields>
          <TextField
            labelText={starred(label('app_str_group_name', 'Group Name'))}
            hint={label('app_str_enter_group_name', 'Enter group name')}
            value={group.groupName}
            onChange={(groupName) => change({ groupName })}
            autoCapitalize="words"
            customValidator={nameProblem}
          />
          <PrivacyFields {...fields} />
          <CategoryField {...fields} />
          <IdCardSwitch {...fields} />
          <DescriptionField {...fields} isNeeded />
          <SocialButton type="submit" text={label('app_str_marketplace_next', 'Next')} />
        </Fields>
      </Form>
    </CoverPage>
  );
}
