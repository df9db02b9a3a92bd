import { useState } from 'react';
import type { Owners } from '@/api/businesses';
import type { OwnerData } from '@/api/businessManagement';
import { IconButton } from '@/components/IconButton';
import { LoadedPage } from '@/components/LoadedPage';
import { Picture } from '@/components/Picture';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { AssetPath } from '@/core/AssetPath';
import { mailLink } from '@/core/CommonController';
import { orFail } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { openOrTell } from '@/core/openOrTell';
import { type Loose, textOf } from '@/core/record';
import { Strings } from '@/core/Strings';
import { OwnerInfoCubit } from '@/features/business-management/shared';
import { openOutside } from '@/platform/links';
import { callNumber } from '@/platform/phoneNumbers';
import { type Fact, Facts, isKnown, LoadFacts } from './Facts';
import styles from './OwnerInfoScreen.module.css';
import { openWebPage } from './openWebPage';
import { Section, Sections, TextSection } from './Section';
import { linksOf } from './socialLinks';

/** A shorter text has only a country's code, and no number. */
const SHORTEST_NUMBER = 9;

/** The profile of one owner of a business. Their row in the business's record shows at once. */
export function OwnerInfoScreen({ owner }: { owner: Owners }) {
  const [cubit] = useState(() => new OwnerInfoCubit());
  const page = useLoad(owner.id, async () => orFail(await cubit.getOwnerInfo(textOf(owner.id))).model.data);
  const facts = [...contactOf(owner), ...(page.data ? personOf(page.data) : [])];
  return (
    <Screen title={label('app_str_title_owner_profile', 'Owners')}>
      <Sections>
        <Picture className={styles.photo} src={textOf(owner.image_url)} fallback={AssetPath.dummy_profile} />
        <Section title={label('app_str_add_owner_section_personal_profile', 'Personal profile')}>
          <Facts facts={facts.filter(isKnown)} />
          {!page.data && !page.failure && <LoadFacts />}
        </Section>
        <LoadedPage page={page} placeholder={null}>
          {(profile) => <Others profile={profile} />}
        </LoadedPage>
      </Sections>
    </Screen>
  );
}

const fact = (name: string, value: Loose, open?: () => unknown): Fact => ({ name, value: textOf(value), open });

function contactOf({ name, email, country_code, phone }: Owners): Fact[] {
  const number = `${textOf(country_code)} - ${textOf(phone)}`;
  return [
    fact(label('app_str_full_name', 'Full name'), name),
    fact(label('app_str_email', 'E-mail'), email, () => openOrTell(openOutside(mailLink(textOf(email))))),
    fact(label('app_str_mobile_number', 'Mobile number'), number.length < SHORTEST_NUMBER ? '' : number, () =>
      openOrTell(callNumber(textOf(country_code), textOf(phone))),
    ),
  ];
}

const personOf = (profile: OwnerData): Fact[] => [
  fact(label('app_str_birthday', 'Birthday'), Strings.getDateOfBirth(textOf(profile.dob))),
  fact(label('app_str_designation', 'Designation'), profile.designation),
  fact(label('app_str_gender', 'Gender'), Strings.getGender(profile.gender)),
  fact(label('app_str_father_name', 'Father’s name'), profile.father_name),
  fact(label('app_str_native_village', 'Native village'), profile.native_village),
  fact(label('app_str_maternal_home', 'Maternal home'), profile.maternal_home),
  fact(label('app_str_kul_gotra', 'Kul gotra'), profile.kul_gotra),
];

function Others({ profile: { children, social_activities, social_profiles } }: { profile: OwnerData }) {
  const links = linksOf(social_profiles, ['facebook', 'twitter', 'instagram', 'linkedin']);
  return (
    <>
      <TextSection
        title={label('app_str_owner_profile_children', 'Children')}
        texts={children.map(({ children_name }) => textOf(children_name))}
      />
      <TextSection
        title={label('app_str_social_activities', 'Social activities')}
        texts={social_activities.map(({ activity_title }) => textOf(activity_title))}
      />
      {links.length > 0 && (
        <Section title={label('app_str_social_profiles', 'Social Profiles')}>
          <div className={styles.links}>
            {links.map(({ name, icon, address }) => (
              <IconButton key={name} name={name} onClick={() => openWebPage(address)}>
                <img src={icon} alt="" width={36} height={36} />
              </IconButton>
            ))}
          </div>
        </Section>
      )}
    </>
  );
}
