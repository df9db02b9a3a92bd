import { Mail } from 'lucide-react';
import type { SiteMember } from '@/api/groupPage';
import type { Site } from '@/api/groups';
import { IconButton } from '@/components/IconButton';
import { LoadedPage } from '@/components/LoadedPage';
import { NoDataFound } from '@/components/Notice';
import { Portrait } from '@/components/Portrait';
import { LoadBusinessListing } from '@/components/placeholders/placeholders';
import { RowButton } from '@/components/RowButton';
import { label } from '@/core/LanguageLabels';
import { TabbedBusinessProfile } from '@/features/business-profile';
import { LetterTypeListScreen } from '@/features/letters';
import { UserProfileTab } from '@/features/profile';
import styles from './ManagersTab.module.css';
import type { OpenedGroup } from './useGroup';
import { useOpenPage } from './useOpenPage';

/** Who runs the group beside its creator. */
export function ManagersTab({ opened: { group, members } }: { opened: OpenedGroup }) {
  return (
    <LoadedPage page={members} placeholder={<LoadBusinessListing />}>
      {({ managements }) =>
        managements.length === 0 ? (
          <NoDataFound />
        ) : (
          <ul>
            {managements.map((manager) => (
              <ManagerRow key={manager.id} manager={manager} group={group} />
            ))}
          </ul>
        )
      }
    </LoadedPage>
  );
}

function ManagerRow({ manager, group }: { manager: SiteMember; group: Site }) {
  const { id, name, profile_url, singlebusiness: business, role_name, designation_name } = manager;
  const open = useOpenPage();
  const profileOfBusiness = <TabbedBusinessProfile isOtherUser businessId={business.id} />;
  const letter = <LetterTypeListScreen siteId={group.id} memberId={id} groupName={group.name} memberName={name} />;
  return (
    <li className={styles.manager}>
      <Portrait src={profile_url} />
      <div>
        <RowButton className={styles.name} onClick={() => open(<UserProfileTab userId={id} />)}>
          {name}
        </RowButton>
        {business.name !== '' && (
          <button type="button" className={styles.business} onClick={() => open(profileOfBusiness)}>
            {business.name}
          </button>
        )}
        <p>{[role_name, designation_name].filter(Boolean).join(' | ')}</p>
      </div>
      <IconButton
        name={label('app_str_letter_to', 'Letter: {name}').replace('{name}', name)}
        className={styles.letter}
        onClick={() => open(letter)}
      >
        <Mail size={22} />
      </IconButton>
    </li>
  );
}
