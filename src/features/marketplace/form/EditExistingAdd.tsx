import type { AdDetails } from '@/api/marketplace';
import { placeholder } from '@/components/ComingSoon';

/** Takes the ad as the back end has it now. */
export const EditExistingAdd = placeholder<{ advertisement: AdDetails }>('Edit ad', 'app_str_marketplace_edit_ads');
