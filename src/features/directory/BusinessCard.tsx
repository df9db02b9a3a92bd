import { ChevronRight, LayoutGrid, MapPin, UserRound } from 'lucide-react';
import { Fact } from '@/components/Fact';
import { MembershipBadge } from '@/components/MembershipBadge';
import { Picture } from '@/components/Picture';
import { RowIcon } from '@/components/RowIcon';
import styles from './BusinessCard.module.css';

export interface BusinessCardProps {
  logo: string;
  name: string;
  ownerName?: string;
  address?: string;
  categories?: string;
  membershipTypeIcon?: string;
  /** Makes the whole card a button. */
  onOpen?: () => void;
}

/** A business, place, person or category in a list. Texts that are missing leave their line out. */
export function BusinessCard(props: BusinessCardProps) {
  const { logo, name, ownerName = '', address = '', categories = '', membershipTypeIcon, onOpen } = props;
  const hasSubtitle = address !== '' || categories !== '';
  const Frame = onOpen ? 'button' : 'div';
  return (
    <Frame className={styles.card} {...(onOpen && { type: 'button', onClick: onOpen })}>
      <Picture className={styles.logo} src={logo} />
      <span className={styles.texts}>
        {name !== '' && (
          <span className={styles.name}>
            <MembershipBadge src={membershipTypeIcon} width={20} height={15} />
            {name.trimStart()}
          </span>
        )}
        {hasSubtitle && (
          <>
            {/* The back end joins addresses, and writes "null" for missing parts. */}
            <Fact Icon={MapPin} text={address.includes('null') ? '' : address} />
            <span className={styles.more}>
              <Fact Icon={LayoutGrid} text={categories} />
              <Fact Icon={UserRound} text={ownerName} />
            </span>
          </>
        )}
      </span>
      <RowIcon Icon={ChevronRight} size={20} className={styles.arrow} />
    </Frame>
  );
}
