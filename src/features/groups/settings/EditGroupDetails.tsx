import { type ComponentProps, type ReactNode, useId, useState } from 'react';
import { flushSync } from 'react-dom';
import { ask, orRenew } from '@/api/ask';
import { createOrUpdateSite, getSite, type Site } from '@/api/groups';
import { askFirst } from '@/components/dialogs/askFirst';
import { Fields, Form } from '@/components/Form';
import { LoadedPage } from '@/components/LoadedPage';
import { MissingPictures } from '@/components/picking/MissingPictures';
import { useStoredPictures } from '@/components/picking/useStoredPictures';
import { LoadForm } from '@/components/placeholders/LoadForm';
import { Screen } from '@/components/Screen';
import { SocialButton } from '@/components/SocialButton';
import { Tabs } from '@/components/Tabs';
import { useEdits } from '@/components/useEdits';
import { useLoad } from '@/components/useLoad';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { starred } from '@/core/starred';
import { useClose } from '@/navigation/hooks';
import { ContactFields } from './ContactFields';
import { CategoryField, DescriptionField, IdCardSwitch } from './GeneralFields';
import { nameProblem } from './groupSettings';
import { CoverFields, LogoField } from './PictureFields';
import { PrivacyFields } from './PrivacyFields';
import { SocialFields } from './SocialFields';
import styles from './settings.module.css';
import {
  arrivedAmong,
  coversToSend,
  draftOf,
  firstWrongTab,
  problemsSince,
  type SettingsTab,
  type SiteDraft,
  settingsTabs,
  siteToSend,
  TOGETHER,
  toldOf,
} from './siteDraft';
import { TextField } from './TextField';

/** The settings of a group, for its creator. They are saved as a whole, so the form begins with what holds now. */
export function EditGroupDetails({ groupId }: { groupId: string }) {
  const page = useLoad(groupId, async () => (await ask(getSite, { id: groupId })).data);
  const [tab, setTab] = useState<SettingsTab>('general');
  if (page.data) return <SettingsForm loaded={page.data} tab={tab} onTab={setTab} />;
  return (
    <SettingsPage tab={tab} onTab={setTab} button={{ disabled: true }}>
      {() => <LoadedPage page={page} placeholder={<LoadForm />} />}
    </SettingsPage>
  );
}

interface SettingsPageProps {
  tab: SettingsTab;
  onTab: (tab: SettingsTab) => void;
  /** The button that saves all tabs. */
  button: Omit<ComponentProps<typeof SocialButton>, 'text'>;
  /** Draws the fields of a tab. */
  children: (tab: SettingsTab) => ReactNode;
}

/** The frame of the settings, which is the same while they load. */
function SettingsPage({ tab, onTab, button, children }: SettingsPageProps) {
  const title = label('app_str_edit_group', 'Edit Group');
  const titles: Record<SettingsTab, string> = {
    general: label('app_str_general_settings', 'General Settings'),
    social: label('app_str_social_profiles', 'Social Profiles'),
    privacy: label('app_str_privacy', 'Privacy'),
    contact: label('app_str_contact_details', 'Contact Details'),
  };
  return (
    <Screen fills title={title} footer={<SocialButton text={label('app_str_save', 'Save')} {...button} />}>
      <Tabs
        label={title}
        selected={tab}
        onSelect={(id) => onTab(id as SettingsTab)}
        tabs={settingsTabs.map((one) => ({ id: one, title: titles[one], content: children(one) }))}
      />
    </Screen>
  );
}

/** Asks before a public group becomes private, since it can't become public again. */
function askToMakePrivate(save: () => unknown): void {
  const question = 'The group becomes private for good: nobody can make it public again.';
  askFirst(label('app_str_ask_private_group', question), label('app_str_make_private', 'Make Private'), save);
}

interface SettingsFormProps extends Pick<SettingsPageProps, 'tab' | 'onTab'> {
  loaded: Site;
}

/** Each tab is a form of its own, but all of them are checked and saved together. */
function SettingsForm({ loaded, tab, onTab }: SettingsFormProps) {
  const id = useId();
  const close = useClose();
  // What the form began with, also if the page loads anew: changes are told from that.
  const [group] = useState(loaded);
  const [start] = useState(() => draftOf(group));
  const { draft: changed, change, hasChanges, onTopOf, asksFirst } = useEdits(start, { together: TOGETHER });
  const problems = problemsSince(start);
  const [sentCovers] = useState(() => new Set<File>());
  const logo = useStoredPictures(changed.logo === '' ? [] : [changed.logo]);
  // A logo that can't be fetched can't be sent again, so another one has to be chosen.
  const draft: SiteDraft = logo.problems.length > 0 ? { ...changed, logo: '' } : changed;
  const fields = { value: draft, onChange: change };
  useUnsavedChanges(hasChanges);

  const save = (): Promise<boolean> =>
    act(async () => {
      const now = (await orRenew(ask(getSite, { id: group.id }))).data;
      if (asksFirst(draftOf(now), toldOf, save)) return;
      const changes = onTopOf(draftOf(now));
      const [sentLogo] = await logo.files([changes.logo]);
      const added = now.images.filter(({ id }) => !group.images.some((known) => known.id === id));
      const covers = coversToSend(group.images, draft.covers, await arrivedAmong(added, [...sentCovers]));
      for (const cover of covers.images) sentCovers.add(cover);
      const { message } = await ask(createOrUpdateSite, {
        ...siteToSend(group.id, changes),
        ...covers,
        logo: sentLogo!,
      });
      close();
      MyApp.showSuccess(message);
    });

  /** Runs once the fields of the tab on view are right. */
  function submit(): unknown {
    const wrongTab = firstWrongTab(draft, problems);
    if (!wrongTab) return start.groupPrivacy === draft.groupPrivacy ? save() : askToMakePrivate(save);
    flushSync(() => onTab(wrongTab));
    (document.getElementById(id + wrongTab) as HTMLFormElement).requestSubmit();
  }

  const parts: Record<SettingsTab, ReactNode> = {
    general: (
      <>
        <TextField
          labelText={starred(label('app_str_group_site_name', 'Group (Site) Name'))}
          hint={label('app_str_enter_group_name', 'Enter group name')}
          value={draft.groupName}
          onChange={(groupName) => change({ groupName })}
          autoCapitalize="words"
          customValidator={nameProblem}
        />
        <CategoryField {...fields} stored={group.asset_type} />
        <DescriptionField {...fields} />
        <TextField
          labelText={label('app_str_website', 'Website')}
          hint={label('app_str_enter_your_website', 'Enter your website')}
          value={draft.website}
          onChange={(website) => change({ website })}
          inputMode="url"
          customValidator={problems.website}
        />
        <IdCardSwitch {...fields} />
        <CoverFields value={draft.covers} onChange={(covers) => change({ covers })} />
        <LogoField value={draft.logo} onChange={(chosen) => change({ logo: chosen })}>
          <MissingPictures pictures={logo} />
        </LogoField>
      </>
    ),
    social: <SocialFields {...fields} problemOf={problems.social} />,
    privacy: <PrivacyFields {...fields} wasPrivate={start.groupPrivacy === 'Private'} />,
    contact: <ContactFields value={draft} onChange={change} problems={problems} />,
  };
  return (
    <SettingsPage tab={tab} onTab={onTab} button={{ type: 'submit', form: id + tab }}>
      {(one) => (
        <Form id={id + one} onSubmit={submit}>
          <Fields className={styles.tab}>{parts[one]}</Fields>
        </Form>
      )}
    </SettingsPage>
  );
}
