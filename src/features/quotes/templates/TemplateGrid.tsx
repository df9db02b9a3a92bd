/*
 * Draws a paged list of templates as a grid of picture buttons and reports the one that is tapped.
 * It loads nothing itself: the caller owns the list, and ListBody is given what to show while it
 * is loading or empty. Both the category page and the sheet use it.
 */
import type { BusinessData } from '@/api/documents';
import { ListBody } from '@/components/ListBody';
import { NoDataFound } from '@/components/Notice';
import { Picture } from '@/components/Picture';
import { Bar, CustomShimmer, repeat } from '@/components/placeholders/CustomShimmer';
import type { PagedList } from '@/components/usePagedList';
import { label } from '@/core/LanguageLabels';
import styles from './TemplateGrid.module.css';

/** Returns the name of a template, which is that of its file. Nobody wants to hear the file's ending. */
const nameOf = ({ doc_name }: BusinessData): string => doc_name.replace(/\.\w{3,4}$/, '');

interface TemplateGridProps {
  list: PagedList<BusinessData>;
  onChoose: (template: BusinessData) => void;
}

/** Templates to choose from, two beside one another. */
export function TemplateGrid({ list, onChoose }: TemplateGridProps) {
  // Six square tiles make three rows of the same grid, so the layout is alike before and after
  // loading.
  const placeholder = (
    <CustomShimmer>
      <div className={styles.grid}>
        {repeat(6, (tile) => (
          <Bar key={tile} ratio={1} radius={8} />
        ))}
      </div>
    </CustomShimmer>
  );
  // A button holds only a picture, so its label has to say what it is: "Rings.svg" is read as
  // "Rings". If no name is left, the third template is called "Template 3". The position also
  // steps in as the key where a template has no usable id.
  return (
    <ListBody
      list={list}
      placeholder={placeholder}
      empty={<NoDataFound hint={label('app_str_no_templates_yet', 'Pictures for your quotes appear here')} />}
    >
      <ul className={styles.grid}>
        {list.items.map((template, index) => (
          <li key={list.idOf(template) || index}>
            <button
              type="button"
              aria-label={nameOf(template) || `${label('app_str_template', 'Template')} ${index + 1}`}
              onClick={() => onChoose(template)}
            >
              <Picture src={template.front_full_url} />
            </button>
          </li>
        ))}
      </ul>
    </ListBody>
  );
}
