import { LoadCoverPage } from './LoadCoverPage';
import { LoadForm } from './LoadForm';
import { LoadSpinner } from './LoadSpinner';
import { LoadTexts } from './LoadTexts';
import {
  ChatPageLoadingShimmer,
  ExtendedViewShimmer,
  HomePageLoadingShimmer,
  LoadBusinessListing,
  PaymentScreenLoader,
  PremiumPlanShimmer,
} from './placeholders';

const page = {
  data: null,
  failure: null,
  isLoading: true,
  reload: async () => {},
  renew: async () => {},
  setData: () => {},
};

export const pages = {
  ChatPageLoadingShimmer,
  LoadCoverPage: () => <LoadCoverPage page={page} height={200} name="Group" />,
  'LoadCoverPage, failed': () => (
    <LoadCoverPage page={{ ...page, failure: new Error() }} height={200} name="Group" title="Group" />
  ),
};

export const gallery = {
  HomePageLoadingShimmer,
  LoadBusinessListing,
  ExtendedViewShimmer,
  PremiumPlanShimmer,
  PaymentScreenLoader,
  LoadForm,
  LoadTexts,
  LoadSpinner,
};
