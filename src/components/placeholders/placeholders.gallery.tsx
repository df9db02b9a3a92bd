import {
  ChatPageLoadingShimmer,
  ExtendedViewShimmer,
  HomePageLoadingShimmer,
  LoadBusinessListing,
  PaymentScreenLoader,
  PremiumPlanShimmer,
} from './placeholders';

export const gallery = {
  ChatPageLoadingShimmer: () => (
    <div style={{ display: 'flex', flexDirection: 'column', height: 400 }}>
      <ChatPageLoadingShimmer />
    </div>
  ),
  HomePageLoadingShimmer: () => <HomePageLoadingShimmer />,
  LoadBusinessListing: () => <LoadBusinessListing />,
  ExtendedViewShimmer: () => <ExtendedViewShimmer />,
  PremiumPlanShimmer: () => <PremiumPlanShimmer />,
  PaymentScreenLoader: () => <PaymentScreenLoader />,
};
