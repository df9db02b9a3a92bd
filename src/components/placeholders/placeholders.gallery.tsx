import {
  ChatPageLoadingShimmer,
  ExtendedViewShimmer,
  HomePageLoadingShimmer,
  LoadBusinessListing,
  PaymentScreenLoader,
  PremiumPlanShimmer,
} from './placeholders';

export const pages = { ChatPageLoadingShimmer };

export const gallery = {
  HomePageLoadingShimmer,
  LoadBusinessListing,
  ExtendedViewShimmer,
  PremiumPlanShimmer,
  PaymentScreenLoader,
};
