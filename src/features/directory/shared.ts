export { BusinessCard, type BusinessCardProps } from './BusinessCard';
export { HomeCubit } from './HomeCubit';
export { openBusiness } from './openBusiness';
export { addToVisitedBusinesses } from './search/visits';
export { findPosition } from './usePosition';
