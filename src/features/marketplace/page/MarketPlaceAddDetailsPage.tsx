import { placeholder } from '@/components/ComingSoon';

export const MarketPlaceAddDetailsPage = placeholder<{ advertisementId: string }>('Advertisement');
