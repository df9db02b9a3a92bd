import type { Site } from '@/api/groups';
import { SocialButton } from '@/components/SocialButton';
import { act } from '@/core/MyApp';
import { joinStepText, useJoining } from '@/features/groups/shared';
import { waitsForClub } from '../page/standing';
import styles from './JoinButton.module.css';

interface JoinButtonProps {
  group: Site;
  /** Called when the member has joined, asked to join, or taken that back. */
  onChange: () => void;
}

/** The button to join a group, or to take back the request. Members of the group don't see it. */
export function JoinButton({ group, onChange }: JoinButtonProps) {
  const { step, take } = useJoining(group, act);
  if (!step || (step === 'join' && waitsForClub(group))) return null;
  return (
    <div className={styles.join}>
      <SocialButton text={joinStepText(step)} topMargin={0} onClick={async () => (await take()) && onChange()} />
    </div>
  );
}
