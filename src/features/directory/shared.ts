export { BusinessCard, type BusinessCardProps } from './BusinessCard';
export { openBusinessFilter } from './BusinessFilterScreen';
export * from './HomeCubit';
export { openBusiness } from './openBusiness';
export type * from './replies';
