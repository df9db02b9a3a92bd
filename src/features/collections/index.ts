import { lazyScreen } from '@/navigation/lazyScreen';

export const AddGeneralDetails = lazyScreen(() => import('./setup/AddGeneralDetails'), 'AddGeneralDetails');
export const PaymentCollectionScreen = lazyScreen(
  () => import('./collected/PaymentCollectionScreen'),
  'PaymentCollectionScreen',
);
export const RecurringPayScreen = lazyScreen(() => import('./paying/RecurringPayScreen'), 'RecurringPayScreen');
