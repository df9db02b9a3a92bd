import { ArrowRight, ChevronRight, CircleCheck, MapPin, User } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { AssetPath } from '@/core/AssetPath';
import { MembershipBadge } from '../MembershipBadge';
import { Picture } from '../Picture';
import styles from './CustomBusinessListin.module.css';

interface CustomBusinessListinProps {
  name: string;
  person: string;
  address: string;
  categories: string;
  logoUrl: string;
  /** Empty for a business without a premium membership, which gets a tick. */
  membershipIconUrl: string;
}

/** The card of a business in a list. The row around it opens the business. */
export function CustomBusinessListin(props: CustomBusinessListinProps) {
  const { name, person, address, categories, logoUrl, membershipIconUrl } = props;
  return (
    <article className={styles.card}>
      <Logo key={logoUrl} url={logoUrl} />
      <div className={styles.lines}>
        <Line
          text={name}
          icon={membershipIconUrl.trim() ? <MembershipBadge src={membershipIconUrl} /> : <CircleCheck size={14} />}
        />
        <Line text={person} icon={<User size={14} />} />
        <Line text={address} icon={<MapPin size={14} />} />
        <Line text={categories} icon={<ArrowRight size={14} />} />
      </div>
      <ChevronRight size={16} className={styles.more} />
    </article>
  );
}

/** The logo of a business. Until it has come, the club's logo shows. */
function Logo({ url }: { url: string }) {
  const [loaded, setLoaded] = useState(false);
  const place = loaded ? undefined : { backgroundImage: `url("${AssetPath.login_logo}")` };
  return (
    <span className={styles.logo} style={place} data-loaded={loaded || undefined}>
      <Picture src={url} onLoad={() => setLoaded(true)} />
    </span>
  );
}

function Line({ icon, text }: { icon: ReactNode; text: string }) {
  if (text.trim() === '') return null;
  return (
    <p>
      {icon}
      <span>{text}</span>
    </p>
  );
}
