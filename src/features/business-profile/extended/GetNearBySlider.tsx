/*
 * Draws one group of nearby entities as cards with logo, name and rating. A tap on the card on
 * show opens the extended page of that entity.
 */
import { Picture } from '@/components/Picture';
import { StarRating } from '@/components/StarRating';
import { label } from '@/core/LanguageLabels';
import { type Loose, numberOf, textOf } from '@/core/record';
import { useOpenPage } from '@/navigation/hooks';
import { MainExtendedViewScreen } from '..';
import { CardSlider, SliderCard } from './CardSlider';
import styles from './GetNearBySlider.module.css';

/**
 * A card can be drawn from the id alone. The other values are loosely typed and go through textOf
 * or numberOf where they are used.
 */
interface Entity {
  id: Loose;
  name?: Loose;
  avg_rating?: Loose;
  total_review?: Loose;
  business_logo_url?: Loose;
}

/** Businesses or places nearby that belong to one group, one card at a time. */
export function GetNearBySlider({ entities }: { entities: readonly Entity[] | null | undefined }) {
  const openPage = useOpenPage();
  // The page takes its id as a string. Its isDeepLink stays false, so the value is looked up as an
  // id and not as a slug.
  const open = ({ id }: Entity) => openPage(<MainExtendedViewScreen entityId={textOf(id)} />);
  return (
    <CardSlider items={entities} onOpen={open}>
      {({ name, avg_rating, total_review, business_logo_url }) => (
        <SliderCard picture={<Picture className={styles.logo} src={textOf(business_logo_url)} />} title={textOf(name)}>
          <span className={styles.rating}>
            <StarRating rating={numberOf(avg_rating)} />({numberOf(total_review)}{' '}
            {numberOf(total_review) === 1 ? label('app_str_review', 'review') : label('app_str_reviews', 'reviews')})
          </span>
        </SliderCard>
      )}
    </CardSlider>
  );
}
