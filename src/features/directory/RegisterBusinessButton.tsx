/*
 * Offers to register a business as long as no business name is stored. The name is read again
 * whenever the page comes to the top of the stack, so a name stored while another page covered
 * this one hides the button on return.
 */
import { Building2 } from 'lucide-react';
import { useEffect, useState } from 'react';
import { PillButton } from '@/components/PillButton';
import { label } from '@/core/LanguageLabels';
import { Pref, storedText } from '@/core/Pref';
import { FreeBusinessListingScreen } from '@/features/business-management';
import { useOnTop } from '@/navigation/hooks';
import { showPage } from '@/navigation/RouteGenerator';
import styles from './RegisterBusinessButton.module.css';

/** The button to register a business, below a list of businesses. Members who have one don't see it. */
export function RegisterBusinessButton() {
  const onTop = useOnTop();
  // Starts as true so that the button doesn't flash up for members with a business before the
  // stored name is read.
  const [hasBusiness, setHasBusiness] = useState(true);
  useEffect(() => {
    if (onTop) void storedText(Pref.businessName).then((name) => setHasBusiness(name !== ''));
  }, [onTop]);
  if (hasBusiness) return null;
  return (
    <footer data-floor className={styles.footer}>
      <PillButton isFilled Icon={Building2} onClick={() => showPage(<FreeBusinessListingScreen />)}>
        {label('app_str_register_business', 'Register Business')}
      </PillButton>
    </footer>
  );
}
