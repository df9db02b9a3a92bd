import { placeholder } from '@/components/ComingSoon';

export const FreeBusinessListingScreen = placeholder('Register your business');
