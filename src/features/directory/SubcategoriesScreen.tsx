import { useEffect, useState } from 'react';
import { Picture } from '@/components/Picture';
import { Screen } from '@/components/Screen';
import { AssetPath } from '@/core/AssetPath';
import { useCubit } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { MyApp, withLoading } from '@/core/MyApp';
import { textOf } from '@/core/record';
import { useClose, useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { BusinessListingScreen } from './BusinessListingScreen';
import { CategoryRow } from './CategoryRow';
import { HomeCubit } from './HomeCubit';
import type { SubCategoryData } from './replies';
import styles from './SubcategoriesScreen.module.css';

/** What lies below a main category. One with nothing below it shows its businesses at once. */
export function SubcategoriesScreen({ categorySlug }: { categorySlug: string }) {
  const close = useClose();
  const [category, setCategory] = useState<SubCategoryData | null>(null);
  const [cubit] = useCubit(
    () => new HomeCubit(),
    (state) => {
      if (state.name === 'GetSubCategoriesSuccessState') setCategory(state.model.data);
      if (state.name !== 'ErrorState') return;
      MyApp.showSnackBar(state.errorMsg);
      close();
    },
  );
  useEffect(() => void withLoading(cubit.getSubCategory(categorySlug)), [cubit, categorySlug]);

  if (category?.sub_category.length === 0) return <BusinessListingScreen {...wholeOf(category)} />;
  return (
    <Screen title="">
      {textOf(category?.banner_image_url) !== '' && (
        <Picture className={styles.banner} src={textOf(category?.banner_image_url)} fallback={AssetPath.app_logo} />
      )}
      <h2 className={styles.heading}>{label('app_str_title_categories', 'Categories')}</h2>
      {category && <Entries category={category} />}
    </Screen>
  );
}

const wholeOf = ({ category_id, name }: SubCategoryData) => ({
  categoryId: textOf(category_id),
  all: '1',
  categoryName: textOf(name),
});

function Entries({ category }: { category: SubCategoryData }) {
  const stack = useStack();
  const open = (listing: ReturnType<typeof wholeOf>) =>
    RouteGenerator.newPageWithouName(stack, <BusinessListingScreen {...listing} />);
  return (
    <ul className={styles.entries}>
      <li>
        <CategoryRow
          image={textOf(category.sub_category[0]?.image_url)}
          name={label('app_str_all', 'All')}
          onOpen={() => open(wholeOf(category))}
        />
      </li>
      {category.sub_category.map(({ category_id, name, image_url }) => (
        <li key={textOf(category_id)}>
          <CategoryRow
            image={textOf(image_url)}
            name={textOf(name)}
            onOpen={() => open({ categoryId: textOf(category_id), all: '', categoryName: '' })}
          />
        </li>
      ))}
    </ul>
  );
}
