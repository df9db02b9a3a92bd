import { CoverPage } from '../CoverPage';
import { LoadedPage } from '../LoadedPage';
import { Screen } from '../Screen';
import type { Loaded } from '../useLoad';
import { Bar } from './CustomShimmer';
import { ExtendedViewShimmer } from './placeholders';

interface LoadCoverPageProps<T> {
  page: Loaded<T>;
  /** Of the cover that is to come, so that nothing moves then. */
  height: number;
  /** Stands in the bar if the page can't be had. */
  title?: string;
}

/** A page with a cover that is still on its way, or that didn't come. */
export function LoadCoverPage<T>({ page, height, title = '' }: LoadCoverPageProps<T>) {
  if (page.failure !== null) {
    return (
      <Screen title={title}>
        <LoadedPage mayBeGone page={page} placeholder={null} />
      </Screen>
    );
  }
  return (
    <CoverPage title="" coverHeight={height} cover={<Bar height={height} />}>
      <ExtendedViewShimmer hasCover />
    </CoverPage>
  );
}
