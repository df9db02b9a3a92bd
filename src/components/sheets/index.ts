export { ConformationBottomsheet } from './ConformationBottomsheet';
export { Bottomsheet, CustomBottomSheet } from './CustomBottomSheet';
export { Sheet } from './Sheet';
