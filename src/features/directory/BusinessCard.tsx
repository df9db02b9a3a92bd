import { ChevronRight, LayoutGrid, MapPin, UserRound } from 'lucide-react';
import { Picture } from '@/components/Picture';
import { AssetPath } from '@/core/AssetPath';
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
  const { logo, name, ownerName = '', address = '', categories = '', membershipTypeIcon = '', onOpen } = props;
  const lines = [
    { Icon: UserRound, text: ownerName },
    // Addresses are joined by the back end, missing parts as "null".
    { Icon: MapPin, text: address.includes('null') ? '' : address },
    { Icon: LayoutGrid, text: categories },
  ].filter(({ text }) => text !== '');
  const hasSubtitle = address !== '' || categories !== '';
  const Frame = onOpen ? 'button' : 'div';
  return (
    <Frame className={styles.card} {...(onOpen && { type: 'button', onClick: onOpen })}>
      <Picture className={styles.logo} src={logo} fallback={AssetPath.app_logo} />
      <span className={styles.texts}>
        {name !== '' && (
          <span className={styles.name}>
            {membershipTypeIcon !== '' && <img src={membershipTypeIcon} alt="" width={20} height={15} />}
            {name.trimStart()}
          </span>
        )}
        {hasSubtitle &&
          lines.map(({ Icon, text }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the lines have no identity but their place
            <span key={index} className={styles.line}>
              <Icon size={14} aria-hidden="true" />
              <span>{text}</span>
            </span>
          ))}
      </span>
      <ChevronRight className={styles.arrow} size={20} aria-hidden="true" />
    </Frame>
  );
}
