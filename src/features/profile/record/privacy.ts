import type { DynamicSettings, SettingData } from '@/api/profile';
import { label } from '@/core/LanguageLabels';
import { readable, whole } from '@/core/record';

/** What the owner of a profile can hide from others, by the keys of the switches. */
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

/**
 * Returns the groups of switches that the settings page shows and saves: the first of each module. The others mean
 * nothing.
 */
export const settingGroups = (modules: DynamicSettings) =>
  whole(modules)
    .flatMap(({ module_data }) => whole(module_data).slice(0, 1))
    .map(({ setting_name, setting_data }) => ({ setting_name, setting_data: whole(setting_data) }));

/** Returns the switches of the profile, which are those of the first module. */
export const profileSwitches = ([first]: DynamicSettings): SettingData[] =>
  readable(first?.module_data[0]?.setting_data ?? []);

/** What others see of a picture whose switch is off. */
export const pictureStaysText = (): string =>
  label('app_str_picture_stays_small', 'Others still see your picture, but can’t enlarge it.');

/** Whether others see a field of a profile. A field without a switch is hidden. */
export const getVisibilityOfField = (switches: readonly SettingData[], field: ProfileField): boolean =>
  switches.find(({ setting_key }) => setting_key === field)?.value ?? false;
