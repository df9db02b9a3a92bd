/*
 * Loads a main category and lists what is below it, with a first row that stands for the whole
 * category. Each row opens `BusinessListingScreen`, and `wholeOf` builds the props for the whole
 * category, both for that first row and for a category with nothing below it. While the category
 * loads, a placeholder of the same layout is shown.
 */
import { useState } from 'react';
import type { SubCategoryData } from '@/api/directory';
import { LoadedPage } from '@/components/LoadedPage';
import { Parts } from '@/components/Parts';
import { Picture } from '@/components/Picture';
import { Bar, CustomShimmer } from '@/components/placeholders/CustomShimmer';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { orFail } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { useOpenPage } from '@/navigation/hooks';
import { BusinessListingScreen } from './BusinessListingScreen';
import { CategoryRow, LoadCategories } from './CategoryRow';
import { HomeCubit } from './HomeCubit';
import styles from './SubcategoriesScreen.module.css';

/** The categories below a main category. One with nothing below it shows its businesses at once. */
export function SubcategoriesScreen({ categorySlug }: { categorySlug: string }) {
  const [cubit] = useState(() => new HomeCubit());
  // `orFail` leaves just the success state, which is what makes `model.data` readable here.
  const page = useLoad(categorySlug, async () => orFail(await cubit.getSubCategory(categorySlug)).model.data);
  // While loading, `page.data` is undefined and the comparison is false, so the screen with its
  // placeholder shows until the category is there.
  if (page.data?.sub_category.length === 0) return <BusinessListingScreen {...wholeOf(page.data)} />;
  return (
    <Screen title={page.data?.name ?? label('app_str_title_categories', 'Categories')}>
      <LoadedPage page={page} placeholder={<LoadEntries />}>
        {(category) => <Entries category={category} />}
      </LoadedPage>
    </Screen>
  );
}

/**
 * The '1' asks for the category with everything below it. A category with id '101' and name 'Food'
 * gives categoryId '101', all '1' and categoryName 'Food'.
 */
const wholeOf = ({ category_id, name }: SubCategoryData) => ({ categoryId: category_id, all: '1', categoryName: name });

/**
 * Needs at least one subcategory, because the "All" row borrows the picture of the first. The
 * screen ensures this by handling an empty list before it gets here.
 */
function Entries({ category }: { category: SubCategoryData }) {
  const { banner_image_url, sub_category } = category;
  const openPage = useOpenPage();
  // Takes the props in the shape that `wholeOf` returns, so the "All" row and the single rows
  // differ just in values: the single ones pass '' for `all`.
  const open = (listing: ReturnType<typeof wholeOf>) => openPage(<BusinessListingScreen {...listing} />);
  return (
    <>
      {banner_image_url !== '' && <Picture className={styles.banner} src={banner_image_url} />}
      <Heading />
      <Parts items={sub_category}>
        {(shown) => (
          <ul className={styles.entries}>
            <li>
              <CategoryRow
                image={sub_category[0]!.image_url}
                name={label('app_str_all', 'All')}
                onOpen={() => open(wholeOf(category))}
              />
            </li>
            {shown.map(({ category_id, name, image_url }) => (
              <li key={category_id}>
                <CategoryRow
                  image={image_url}
                  name={name}
                  onOpen={() => open({ categoryId: category_id, all: '', categoryName: name })}
                />
              </li>
            ))}
          </ul>
        )}
      </Parts>
    </>
  );
}

/**
 * Used by the loaded page and its placeholder alike, so the heading is already there during
 * loading.
 */
const Heading = () => <h2 className={styles.heading}>{label('app_str_title_categories', 'Categories')}</h2>;

/** Placeholder for the page. It has a banner, as nearly every category does. */
const LoadEntries = () => (
  <>
    <CustomShimmer>
      <Bar height={200} />
    </CustomShimmer>
    <Heading />
    <LoadCategories />
  </>
);
