export { BusinessCard, type BusinessCardProps } from './BusinessCard';
export { openBusinessFilter } from './BusinessFilterScreen';
export * from './HomeCubit';
export { openBusiness } from './openBusiness';
export { PaginationListing } from './PaginationListing';
export type * from './replies';
