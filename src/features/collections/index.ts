import { door } from '@/navigation/door';

export const AddGeneralDetails = door(() => import('./setup/AddGeneralDetails'), 'AddGeneralDetails');
export const PaymentCollectionScreen = door(
  () => import('./collected/PaymentCollectionScreen'),
  'PaymentCollectionScreen',
);
export const RecurringPayScreen = door(() => import('./paying/RecurringPayScreen'), 'RecurringPayScreen');
