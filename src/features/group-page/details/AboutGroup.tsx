import { Globe, Lock } from 'lucide-react';
import type { ReactNode } from 'react';
import type { Site } from '@/api/groups';
import { Screen } from '@/components/Screen';
import { Section } from '@/components/Section';
import { TextButton } from '@/components/TextButton';
import { choiceText } from '@/core/choiceText';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { openOrTell } from '@/core/openOrTell';
import { TabbedBusinessProfile } from '@/features/business-profile';
import { linksOf, openWebPage } from '@/features/business-profile/shared';
import { useOpenPage } from '@/navigation/hooks';
import { callNumber } from '@/platform/phoneNumbers';
import styles from './AboutGroup.module.css';
import { SecurityCode } from './SecurityCode';

interface AboutGroupProps {
  group: Site;
  /** Called when the group has a new security code. */
  onChange: () => void;
}

/** All that a group tells of itself. How a private one can be reached is for its members. */
export function AboutGroup({ group, onChange }: AboutGroupProps) {
  const { description, link, asset_type, visibility, contact } = group;
  const isCreator = group.created_by.id === globals.userID;
  const canReach = isCreator || group.is_joined_user || visibility === 'Public';
  return (
    <Screen title={group.name}>
      {isCreator && visibility === 'Private' && (
        <SecurityCode siteId={group.id} initial={group.security_code} onChange={onChange} />
      )}
      <dl className={styles.details}>
        <Detail name={label('app_str_description', 'Description')}>{description}</Detail>
        <Detail name={label('app_str_edit_business_website', 'Website')}>
          {canReach && link !== '' && <TextButton onClick={() => openWebPage(link)}>{link}</TextButton>}
        </Detail>
        <Detail name={label('app_str_category', 'Category')}>{choiceText(asset_type.name)}</Detail>
        <Detail name={label('app_str_created', 'Created')}>
          {group.created_date !== '' && group.created_by.name !== '' && <Creation group={group} />}
        </Detail>
        <Detail name={label('app_str_group_privacy', 'Group Privacy')}>
          <Privacy visibility={visibility} />
        </Detail>
        <Detail name={label('app_str_contact_number', 'Contact Number')}>
          {canReach && contact.mobile_no !== '' && (
            <TextButton onClick={() => openOrTell(callNumber('', contact.mobile_no))}>{contact.mobile_no}</TextButton>
          )}
        </Detail>
        <Detail name={label('app_str_address', 'Address')}>{canReach && addressOf(contact)}</Detail>
      </dl>
      <SocialProfiles socials={group.socials} />
    </Screen>
  );
}

/** A detail of the group. One that isn't known has no line. */
function Detail({ name, children }: { name: string; children: ReactNode }) {
  if (!children) return null;
  return (
    <div>
      <dt>{name}</dt>
      <dd>{children}</dd>
    </div>
  );
}

function Creation({ group: { created_date, created_by } }: { group: Site }) {
  const openPage = useOpenPage();
  const { id, name } = created_by.singlebusiness;
  const business = <TabbedBusinessProfile isOtherUser businessId={id} />;
  return (
    <>
      {label('app_str_created_by', '{date} by {name}')
        .replace('{date}', created_date)
        .replace('{name}', () => created_by.name)}
      {id !== '' && name !== '' && <TextButton onClick={() => openPage(business)}>{name}</TextButton>}
    </>
  );
}

function Privacy({ visibility }: { visibility: string }) {
  const isPrivate = visibility === 'Private';
  const Icon = isPrivate ? Lock : Globe;
  return (
    <div className={styles.privacy}>
      <Icon size={20} aria-hidden="true" />
      <div>
        <p>{isPrivate ? label('app_str_private1', 'Private') : label('app_str_public1', 'Public')}</p>
        <p>
          {isPrivate
            ? label('app_str_private_group_info', 'Only group member can see posts and other member of group')
            : label('app_str_public_group_info', 'Everyone can see posts and other members of group')}
        </p>
      </div>
    </div>
  );
}

const addressOf = ({ address, city, state, country, pincode }: Site['contact']): string =>
  [[address, city, state, country].filter(Boolean).join(', '), pincode].filter(Boolean).join('  ');

function SocialProfiles({ socials }: Pick<Site, 'socials'>) {
  const profiles = {
    facebook_url: socials.facebook,
    twitter_url: socials.twitter,
    linkedin_url: socials.linkedin,
    instagram_url: socials.instagram,
  };
  const links = linksOf(profiles, ['facebook', 'twitter', 'linkedin', 'instagram']);
  if (links.length === 0) return null;
  return (
    <Section title={label('app_str_social_profiles', 'Social Profiles').toUpperCase()} className={styles.socials}>
      {links.map(({ name, icon, address }) => (
        <button key={name} type="button" aria-label={name} onClick={() => openWebPage(address)}>
          <img src={icon} alt="" width={30} height={30} />
        </button>
      ))}
    </Section>
  );
}
