import type { HomeCategory } from '@/api/home';
import { Parts } from '@/components/Parts';
import { Picture } from '@/components/Picture';
import { label } from '@/core/LanguageLabels';
import { CategoriesAtozScreen, SubcategoriesScreen } from '@/features/directory';
import { showPage } from '@/navigation/RouteGenerator';
import styles from './DashboardBottomDrawer.module.css';
import { Strip } from './Strip';

export function CustomCategoriesView({ categories }: { categories: HomeCategory[] }) {
  return (
    <Strip title={label('app_str_categories', 'Categories')} onMore={() => showPage(<CategoriesAtozScreen />)}>
      <Parts items={categories}>
        {(shown) => (
          <div className={styles.grid}>
            {shown.map(({ id, name, category_slug, category_logo }) => (
              <button
                type="button"
                key={id}
                className={styles.category}
                onClick={() => showPage(<SubcategoriesScreen categorySlug={category_slug} />)}
              >
                <Picture src={category_logo} />
                <span className={styles.name}>{name}</span>
              </button>
            ))}
          </div>
        )}
      </Parts>
    </Strip>
  );
}
