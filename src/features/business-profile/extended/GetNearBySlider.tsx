import { Picture } from '@/components/Picture';
import { StarRating } from '@/components/StarRating';
import { CardSlider } from '@/components/video/CardSlider';
import styles from '@/components/video/CardSlider.module.css';
import { label } from '@/core/LanguageLabels';
import { type Loose, numberOf, textOf } from '@/core/record';
import { Styles } from '@/core/Styles';
import { useOpenPage } from '@/navigation/hooks';
import { MainExtendedViewScreen } from '..';

interface Entity {
  id: Loose;
  name?: Loose;
  avg_rating?: Loose;
  total_review?: Loose;
  business_logo_url?: Loose;
}

/** The businesses or places of one group nearby. */
export function GetNearBySlider({ entities }: { entities: readonly Entity[] | null | undefined }) {
  const openPage = useOpenPage();
  const open = ({ id }: Entity) => openPage(<MainExtendedViewScreen entityId={textOf(id)} />);
  return (
    <CardSlider items={entities} onOpen={open}>
      {({ name, avg_rating, total_review, business_logo_url }) => (
        <>
          <span className={styles.preview}>
            <Picture className={styles.whole} src={textOf(business_logo_url)} />
          </span>
          <span className={styles.title} style={Styles.largeBoldText()}>
            {textOf(name)}
          </span>
          <span className={styles.rating}>
            <StarRating rating={numberOf(avg_rating)} />({numberOf(total_review)}{' '}
            {numberOf(total_review) > 1 ? label('app_str_reviews', 'reviews') : label('app_str_review', 'review')})
          </span>
        </>
      )}
    </CardSlider>
  );
}
