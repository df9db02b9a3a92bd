/*
 * Shows one category's templates as a page of its own, loaded bit by bit as a paged list. The
 * grid's choice goes straight to close, which hands the template to whoever opened the page.
 */
import type { BusinessData } from '@/api/documents';
import { Screen } from '@/components/Screen';
import { usePagedList } from '@/components/usePagedList';
import { choiceText } from '@/core/choiceText';
import { label } from '@/core/LanguageLabels';
import { useClose } from '@/navigation/hooks';
import { TemplateGrid } from './TemplateGrid';
import { loadCategory, type TemplateSource } from './templates';

interface TemplateCategoriesProps {
  source: TemplateSource;
  categoryName: string;
}

/** The templates of a category. Closes with the chosen one. */
export function TemplateCategories({ source, categoryName }: TemplateCategoriesProps) {
  const close = useClose<BusinessData>();
  // The category's name also identifies the list, while the source is used only in the request.
  const list = usePagedList(categoryName, (page) => loadCategory(source, categoryName, page));
  return (
    <Screen title={`${choiceText(categoryName)} ${label('app_str_templates', 'Templates')}`}>
      <TemplateGrid list={list} onChoose={close} />
    </Screen>
  );
}
