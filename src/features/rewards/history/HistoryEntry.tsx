/*
 * Draws the frame that the pages for earned and for spent points have in common: the amount, a
 * headline, the details given as children and a share button. The caller chooses the texts, and
 * the button passes the entry, the kind of points and the text on to shareReward. The closing
 * balance is a piece of its own, so that the rows of the list can show it too.
 */
import { Share2 } from 'lucide-react';
import type { ReactNode } from 'react';
import type { RewardHistoryData } from '@/api/rewards';
import { PillButton } from '@/components/PillButton';
import { Screen } from '@/components/Screen';
import { label } from '@/core/LanguageLabels';
import styles from './HistoryEntry.module.css';
import { type RewardPointType, shareReward } from './shareReward';

interface HistoryEntryProps {
  title: string;
  entry: RewardHistoryData;
  pointsText: string;
  headline: string;
  /** The text to share. Empty if there is nothing to tell others of. */
  shareText: string;
  rewardPointType: RewardPointType;
  children: ReactNode;
}

/** The page about points that were earned or spent. */
export function HistoryEntry(props: HistoryEntryProps) {
  const { title, entry, pointsText, headline, shareText, rewardPointType, children } = props;
  return (
    <Screen title={title}>
      <div className={styles.entry}>
        <p className={styles.points}>
          {pointsText}
          <strong>{entry.point}</strong>
        </p>
        <h2>{headline}</h2>
        {children}
        {shareText && (
          <PillButton
            isFilled
            Icon={Share2}
            className={styles.share}
            onClick={() => shareReward(entry, rewardPointType, shareText)}
          >
            {label('app_str_share', 'Share')}
          </PillButton>
        )}
      </div>
    </Screen>
  );
}

/**
 * An empty balance is itself the result of the expression, and React draws nothing for an empty
 * string, so callers can place this without a check.
 */
export const ClosingBalance = ({ entry }: { entry: RewardHistoryData }) =>
  entry.balance && (
    <span>
      {label('app_str_closing_balance', 'Closing Balance')}: {entry.balance}
    </span>
  );
