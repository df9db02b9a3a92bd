import type { DynamicSettingsData, ModuleData, SettingData } from '@/api/profile';

/** What of a profile its owner can hide from others, by the switches' keys. */
export type ProfileField =
  | 'profile_picture'
  | 'email_visibility'
  | 'phone_number_visibility'
  | 'birthdate'
  | 'gender'
  | 'blood_group'
  | 'location'
  | 'designation'
  | 'company_visibility'
  | 'education_qualification'
  | 'associated_org_name'
  | 'associated_groups'
  | 'interests';

/** The settings page shows, and saves, the first group of each module; further ones mean nothing. */
export const settingGroups = (modules: readonly DynamicSettingsData[]): ModuleData[] =>
  modules.flatMap(({ module_data }) => module_data.slice(0, 1));

/** The switches of the profile, which are those of the first module. */
export const profileSwitches = ([first]: readonly DynamicSettingsData[]): SettingData[] =>
  first?.module_data[0]?.setting_data ?? [];

/** Whether others see a field. One without a switch is hidden. */
export const getVisibilityOfField = (switches: readonly SettingData[], field: ProfileField): boolean =>
  switches.find(({ setting_key }) => setting_key === field)?.value ?? false;
