import { placeholder } from '@/components/ComingSoon';

export const MarketPlacePage = placeholder<{ noBack?: boolean }>('Market place', 'app_str_market_place');
