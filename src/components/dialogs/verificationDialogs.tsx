import { label } from '@/core/LanguageLabels';
import { useClose } from '@/navigation/hooks';
import { AlertDialog } from './AlertDialog';
import styles from './verificationDialogs.module.css';

/** What the member wanted to do: write a post, or join a group. */
export type Verification = 'post' | 'group';

/** Tells members to ask for the verification of their profile first. */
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

/** Tells members that the club is still verifying their profile. */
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

/** Tells members to verify their phone number before they ask for the verification of their profile. */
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
