import { placeholder } from '@/components/ComingSoon';
import type { Transaction } from '../shared';

export const TransactionReciept = placeholder<{ transaction: Transaction }>('View Receipt');
