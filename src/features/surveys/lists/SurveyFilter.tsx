/*
 * Opens a sheet with the possible orders and hands the key of the chosen one to the caller. The
 * list in the sheet knows only the texts and reports an index, which leads back to the key.
 */
import { ChoiceList } from '@/components/ChoiceList';
import { Sheet } from '@/components/sheets';
import { label } from '@/core/LanguageLabels';
import { showSheet } from '@/navigation/RouteGenerator';
import { mediumHaptic } from '@/platform/device';

const orders = () =>
  [
    ['latest', label('app_str_filter_latest', 'Latest')],
    ['old', label('app_str_filter_old', 'Old')],
    ['published', label('app_str_filter_published', 'Published')],
    ['paused', label('app_str_filter_paused', 'Paused')],
  ] as const;
export type SurveyOrder = ReturnType<typeof orders>[number][0];

/** Lets the member choose which surveys are listed, and how. */
export function showSurveyFilter(onChoose: (order: SurveyOrder) => void): void {
  void mediumHaptic();
  // Uses "close" before its declaration, which works because this runs only on a later press.
  // Index 3, for example, gives "paused".
  const choose = (index: number) => {
    close();
    onChoose(orders()[index]![0]);
  };
  const close = showSheet(
    <Sheet isTitled label={label('app_str_survey_filter', 'Survey Filters')}>
      <ChoiceList texts={orders().map(([, text]) => text)} onChoose={choose} />
    </Sheet>,
  );
}
