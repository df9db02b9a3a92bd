/*
 * Shows the offers that can be had for points, with a floating button for the filter. Loading,
 * filtering and switching tabs belong to the parent, which passes in the loaded page and the
 * callbacks. From an offer the member can open its details or claim it at once, and both ways may
 * end in a wish for a tab, which goes up through onLeave. The button for claiming gets a colour
 * worked out from the id of the offer.
 */
import { ListFilter } from 'lucide-react';
import type { RedeemPointOffer } from '@/api/rewards';
import { ActionButton } from '@/components/ActionButton';
import { FloatingTabButton } from '@/components/FloatingButton';
import { LoadedPage } from '@/components/LoadedPage';
import { NoDataFound } from '@/components/Notice';
import { Parts } from '@/components/Parts';
import { Bar, Circle, CustomShimmer, repeat } from '@/components/placeholders/CustomShimmer';
import { RowButton } from '@/components/RowButton';
import type { Loaded } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { type Loose, numberOf, textOf } from '@/core/record';
import { useOpenPage } from '@/navigation/hooks';
import { type RewardsTab, useClaim } from '../claim/useClaim';
import { BusinessLogo } from '../offer/BusinessLogo';
import { RedeemOfferDetailsPage } from '../offer/RedeemOfferDetailsPage';
import styles from './RedeemOffers.module.css';

interface RedeemOffersProps {
  page: Loaded<RedeemPointOffer[]>;
  /**
   * Marks the floating button and chooses the hint for an empty list.
   */
  isFiltered: boolean;
  onFilter: () => void;
  /** Called when the member leaves the page of an offer, or of a claimed one, for one of the tabs. */
  onLeave: (tab: RewardsTab) => void;
}

/** The offers for points, as a tab. */
export function RedeemOffers({ page, isFiltered, onFilter, onLeave }: RedeemOffersProps) {
  return (
    <>
      <div className={styles.tab}>
        <LoadedPage page={page} placeholder={<LoadOffers />}>
          {(offers) =>
            offers.length > 0 ? <Offers offers={offers} onLeave={onLeave} /> : <NoOffers isFiltered={isFiltered} />
          }
        </LoadedPage>
      </div>
      <FloatingTabButton
        Icon={ListFilter}
        isOn={isFiltered}
        text={label('app_str_filter', 'Filter')}
        onClick={onFilter}
      />
    </>
  );
}

/**
 * An empty list under a filter doesn't mean that there are no offers, so the hint then points to
 * the filter.
 */
const NoOffers = ({ isFiltered }: Pick<RedeemOffersProps, 'isFiltered'>) => (
  <NoDataFound
    hint={
      isFiltered
        ? label('app_str_no_offers_filtered', 'Another filter may show offers')
        : label('app_str_no_offers_yet', 'What you can get for your points appears here')
    }
  />
);

/**
 * Uses the same classes as the real list, so the placeholders take the same grid.
 */
const LoadOffers = () => (
  <CustomShimmer>
    <div className={styles.offers}>
      {repeat(6, (offer) => (
        <div key={offer} className={styles.offer}>
          <Circle size={100} />
          <Bar height={28} radius={8} />
          <Bar height={44} radius={8} />
        </div>
      ))}
    </div>
  </CustomShimmer>
);

function Offers({ offers, onLeave }: { offers: RedeemPointOffer[] } & Pick<RedeemOffersProps, 'onLeave'>) {
  const openPage = useOpenPage();
  // Claiming from the list reports a wanted tab in the same way as the details page does.
  const claim = useClaim({ onLeave });
  // The callback gets a tab only if the member chose one. Simply going back gives none, and the
  // current tab stays.
  const open = (id: Loose) =>
    openPage<RewardsTab>(<RedeemOfferDetailsPage offerId={id} />, {
      callback: (tab) => tab && onLeave(tab),
    });
  // The description is the main text of an offer, and the title stands in where it is empty. The
  // picture, the text and the claim button are separate, so a tap on the button doesn't open the
  // details too.
  return (
    <Parts items={offers}>
      {(shown) => (
        <ul className={styles.offers}>
          {shown.map((offer) => (
            <li key={textOf(offer.id)} className={styles.offer}>
              <BusinessLogo business={offer.business} size={100} />
              <RowButton className={styles.text} onClick={() => open(offer.id)}>
                {offer.description || offer.title}
              </RowButton>
              <ActionButton className={styles.avail} style={colourOf(offer.id)} onClick={() => claim(offer)}>
                {label('app_str_avail_for_points', 'Avail for {points} points').replace(
                  '{points}',
                  String(offer.point),
                )}
              </ActionButton>
            </li>
          ))}
        </ul>
      )}
    </Parts>
  );
}

/**
 * The space at the end of the first string matters: without it the last colour there and the first
 * of the next string would become one broken entry. The order matters as well, since an offer
 * finds its colour by position.
 */
const COLOURS = (
  '#f44336 #e91e63 #9c27b0 #673ab7 #3f51b5 #2196f3 #03a9f4 #00bcd4 #009688 ' +
  '#4caf50 #8bc34a #cddc39 #ffeb3b #ffc107 #ff9800 #ff5722 #795548 #607d8b'
).split(' ');
/** The colours that take white letters. The others are too bright for them. */
const DARK = ['#9c27b0', '#673ab7', '#3f51b5', '#795548'];

/** Returns the colours of an offer, which stay the same. */
function colourOf(id: Loose) {
  // The remainder picks one of the 18 colours: id 20 gives position 2, '#9c27b0', which is in DARK
  // and gets white letters, while id 5 gives '#2196f3' with black ones. Without Math.abs a
  // negative id would give a negative position and no colour. The id has to be a whole number for
  // the lookup to hit an entry.
  const background = COLOURS[Math.abs(numberOf(id)) % COLOURS.length]!;
  return { background, color: DARK.includes(background) ? '#fff' : '#000' };
}
