import type { ReactNode } from 'react';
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
  /** What screen readers say until it has come. */
  name: string;
  /** Stands in the bar if the page can't be had. */
  title?: string;
  /** The shape of what stands below the cover. */
  children?: ReactNode;
}

/** A page with a cover that is still on its way, or that didn't come. */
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
