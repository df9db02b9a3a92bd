import type { ReactNode } from 'react';
import { CoverPage } from '../CoverPage';
import { LoadedPage } from '../LoadedPage';
import { Screen } from '../Screen';
import type { Loaded } from '../useLoad';
import { Bar } from './CustomShimmer';
import { ExtendedViewShimmer } from './placeholders';

interface LoadCoverPageProps<T> {
  page: Loaded<T>;
  /** The height of the cover, so that nothing moves when it comes. */
  height: number;
  /** The page's name for screen readers, if `title` is empty. */
  name: string;
  /** The title in the bar, if the page can't be loaded. */
  title?: string;
  /** Placeholder for what stands below the cover. */
  children?: ReactNode;
}

/** Placeholder for a page with a cover, or the failure if it can't be loaded. */
export function LoadCoverPage<T>(props: LoadCoverPageProps<T>) {
  const { page, height, name, title = '', children = <ExtendedViewShimmer hasCover /> } = props;
  if (page.failure !== null) {
    return (
      <Screen title={title} name={title || name}>
        <LoadedPage mayBeGone page={page} placeholder={null} />
      </Screen>
    );
  }
  return (
    <CoverPage title="" name={title || name} coverHeight={height} cover={<Bar height={height} />}>
      {children}
    </CoverPage>
  );
}
