import { label } from '@/core/LanguageLabels';
import { useClose } from '@/navigation/hooks';
import { AlertDialog } from './AlertDialog';
import styles from './verificationDialogs.module.css';

/** What the member wanted to do: write a post, or join a group. */
export type Verification = 'post' | 'group';

/** The member hasn't asked the club to verify the profile. */
export function UserNotVerifyDialog({ verification }: { verification: Verification }) {
  return (
    <Answer>
      {verification === 'post'
        ? label(
            'app_str_profile_create_post_request',
            'Only verified users can create post. Please request your profile verification.',
          )
        : label(
            'app_str_profile_create_group_request',
            'Only verified users can join this group. Please request your profile verification.',
          )}
    </Answer>
  );
}

/** The member has asked, and the club hasn't answered yet. */
export function UserUnderVerificationDialog({ verification }: { verification: Verification }) {
  return (
    <Answer centred>
      {verification === 'post'
        ? label(
            'app_str_profile_create_post_in_progress',
            'Only verified users can create post. Your profile verification is in progress.',
          )
        : label(
            'app_str_profile_create_group_in_progress',
            'Only verified users can join this group. Your Profile verification is in progress.',
          )}
    </Answer>
  );
}

/** The member can't ask before the phone number is verified. */
export function UserProfileDialog() {
  return (
    <Answer>
      {label(
        'app_str_verify_phone_first',
        'You can not request for profile verification. Please verify your phone number from user profile.',
      )}
    </Answer>
  );
}

function Answer({ centred, children }: { centred?: boolean; children: string }) {
  const close = useClose();
  const ok = (
    <button type="button" className={styles.ok} data-autofocus onClick={() => close()}>
      {label('app_str_ok', 'OK')}
    </button>
  );
  return (
    <AlertDialog look="material" choices={ok}>
      <p className={centred ? styles.centred : styles.answer}>{children}</p>
    </AlertDialog>
  );
}
