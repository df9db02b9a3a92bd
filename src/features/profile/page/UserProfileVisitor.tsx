/*
 * Lists a member's details as lines with an icon and a caption. `factsOf` turns the record into
 * facts in a fixed order, each tied to the switch that governs it. The component filters them for
 * whoever is looking and draws what is left. Other members may get a notice instead if all
 * switches are off, or a hint if no line remains.
 */
import {
  Briefcase,
  Building2,
  Cake,
  Droplet,
  GraduationCap,
  type LucideIcon,
  Mail,
  Phone,
  Sparkles,
  User,
} from 'lucide-react';
import type { SettingData, UserProfileData } from '@/api/profile';
import { NoDataFound, Notice } from '@/components/Notice';
import { SocialButton } from '@/components/SocialButton';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { openOrTell } from '@/core/openOrTell';
import { numberOf, textOf } from '@/core/record';
import { Strings } from '@/core/Strings';
import { callNumber } from '@/platform/phoneNumbers';
import { getVisibilityOfField, type ProfileField } from '../record/privacy';
import { HiddenMark } from './HiddenMark';
import { isShownElsewhere } from './isShownElsewhere';
import styles from './UserProfileVisitor.module.css';

interface UserProfileVisitorProps {
  profile: UserProfileData;
  switches: readonly SettingData[];
  isOwn: boolean;
  onEdit: () => void;
}

/** The details of a member. Members see all of their own, and of others those that these show. */
export function UserProfileVisitor({ profile, switches, isOwn, onEdit }: UserProfileVisitorProps) {
  // An empty list of switches ends here too, as `some` is then false. One switch that is on is
  // enough to pass, even one without a line here, such as `location`.
  if (!isOwn && !switches.some(({ value }) => value)) {
    return (
      <Notice
        picture={<img src={AssetPath.profile_hidden} alt="" width={130} />}
        text={label('app_str_profile_visibility_private', 'Profile visibility private')}
      />
    );
  }
  const isVisible = (field: ProfileField) => getVisibilityOfField(switches, field);
  // Owners see whatever is known, whatever the switches say. For others a line must be both known
  // and visible: an e-mail address with its switch off is dropped, and so is an empty one with its
  // switch on.
  const shown = factsOf(profile).filter(({ isKnown, field }) =>
    // For others, the line of the phone is there even without a number.
    isOwn ? isKnown : isVisible(field) && (isKnown || field === 'phone_number_visibility'),
  );
  // Owners pass even without any facts, so that they still reach the button to edit.
  if (!isOwn && shown.length === 0) {
    return <NoDataFound hint={label('app_str_profile_hint', 'What this member tells of themselves appears here')} />;
  }
  // `field` can serve as the key because each fact has a different one.
  return (
    <>
      <dl className={styles.facts}>
        {shown.map(({ Icon, name, value, field, open }) => (
          <div key={field}>
            <Icon size={22} aria-hidden="true" />
            <dt>{name}</dt>
            <dd>
              {open ? (
                <button type="button" onClick={open}>
                  {value}
                </button>
              ) : (
                value
              )}
            </dd>
            {isOwn && !isVisible(field) && !isShownElsewhere(profile, field) && (
              <dd>
                <HiddenMark />
              </dd>
            )}
          </div>
        ))}
      </dl>
      {isOwn && <SocialButton text={label('app_str_edit_profile', 'Edit Profile')} onClick={onEdit} />}
    </>
  );
}

interface Fact {
  Icon: LucideIcon;
  name: string;
  value: string;
  /**
   * Kept apart from `value`, which can hold text although nothing is known, such as the `-` of a
   * missing phone number.
   */
  isKnown: boolean;
  /**
   * The switch that decides whether others see the line.
   */
  field: ProfileField;
  /**
   * Runs when the value is pressed. Without it, the value is plain text.
   */
  open?: () => unknown;
}

function factsOf(profile: UserProfileData): Fact[] {
  // The usual rule: a fact is known if its text isn't empty. The phone number and the gender
  // override this below, since their text alone can't tell.
  const fact = (Icon: LucideIcon, field: ProfileField, name: string, value: string): Fact => {
    return { Icon, field, name, value, isKnown: value !== '' };
  };
  // With the code `+91` and the phone `5550100` the line reads `+91-5550100`. The dash is there
  // even if both are empty, so the phone alone decides whether the fact is known and can be
  // called.
  const code = textOf(profile.country_code);
  const phone = textOf(profile.phone);
  const gender = textOf(profile.gender);
  // The order here is the order on the page. A gender of `0` counts as unknown, just like an empty
  // one.
  return [
    {
      ...fact(Phone, 'phone_number_visibility', label('app_str_phone_number', 'Phone number'), `${code}-${phone}`),
      isKnown: phone !== '',
      open: phone === '' ? undefined : () => openOrTell(callNumber(code, phone)),
    },
    fact(Mail, 'email_visibility', label('app_str_email', 'E-mail'), textOf(profile.email)),
    fact(Cake, 'birthdate', label('app_str_birthday', 'Birthday'), Strings.getDateOfBirth(textOf(profile.dob))),
    {
      ...fact(User, 'gender', label('app_str_gender', 'Gender'), Strings.getGender(numberOf(gender))),
      isKnown: gender !== '' && gender !== '0',
    },
    fact(Droplet, 'blood_group', label('app_str_blood_group', 'Blood Group'), textOf(profile.blood_group)),
    fact(
      GraduationCap,
      'education_qualification',
      label('app_str_edu_que_req', 'Education Qualification'),
      textOf(profile.education),
    ),
    fact(Sparkles, 'interests', label('app_str_interests', 'Interests'), textOf(profile.interest)),
    fact(Briefcase, 'designation', label('app_str_designation', 'Designation'), textOf(profile.designation)),
    fact(Briefcase, 'company_visibility', label('app_str_company_name', 'Company name'), textOf(profile.work_company)),
    fact(
      Building2,
      'associated_org_name',
      label('app_str_ass_org_name', 'Associated Org. Name'),
      textOf(profile.associated_orgs),
    ),
  ];
}
