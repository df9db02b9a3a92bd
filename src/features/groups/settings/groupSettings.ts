import type { Problem } from '@/components/fields';
import { label } from '@/core/LanguageLabels';
import { bit } from '@/core/record';
import { Validations } from '@/core/Validations';

/** What is set when a group is created, and later in its settings. */
export interface GroupSettings {
  groupName: string;
  groupDescription: string;
  categoryId: string;
  groupPrivacy: 'Public' | 'Private';
  /** Whether its members get cards. */
  isIdCard: boolean;
  /** The rules of a private group. They stay stored while the group is public. */
  isJoinRequest: boolean;
  isPostModerate: boolean;
  isGroupDocument: boolean;
  isSecurityCode: boolean;
  /** A question to those who join with the code. */
  extraFieldLabel: string;
}

/** The props of fields that change some of the settings. */
export interface SettingsProps {
  value: GroupSettings;
  onChange: (changed: Partial<GroupSettings>) => void;
}

export const nameProblem = (name: string): Problem =>
  Validations.validateEmptyGroupNameDesc.problem(
    name,
    label('app_str_group_name_blank', 'Group name should not be blank'),
  );

export const categoryProblem = (id: string): Problem =>
  id === '' && label('app_str_group_category_required', 'Group category is required !');

/** Returns the settings as the back end wants them. */
export const settingsToSend = (group: GroupSettings) => ({
  name: group.groupName,
  asset_type_id: group.categoryId,
  description: group.groupDescription,
  visibility: String(group.groupPrivacy === 'Private'),
  is_enable_request: String(group.isJoinRequest),
  is_post_moderate: bit(group.isPostModerate),
  is_security_code: bit(group.isSecurityCode),
  dynamic_field_label: group.extraFieldLabel,
  is_user_document_required: bit(group.isGroupDocument),
  is_idcard_enable: bit(group.isIdCard),
});
