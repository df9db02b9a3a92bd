export { BusinessCubit } from './BusinessCubit';
export { OwnerInfoCubit } from './OwnerInfoCubit';
