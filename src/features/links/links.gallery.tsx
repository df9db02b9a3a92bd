/*
 * Shows the banner with a short name and a picture, and with a long name and an empty picture
 * address.
 */
import type { InstructionData } from '@/api/home';
import { InstructionBannerTop } from './InstructionBannerTop';

/**
 * The cast hides that the other fields are undefined, so the banner can rely on these two alone.
 */
const banner = (button_name: string, banner_fullurl: string) => (
  <InstructionBannerTop
    instruction={{ button_name, banner_fullurl } as InstructionData}
    onOpen={() => {}}
    onClose={() => {}}
  />
);

export const gallery = {
  InstructionBannerTop: () => banner('The spring fair starts on Sunday', '/files/view/River ground.svg'),
  'InstructionBannerTop, long and without a picture': () =>
    banner('Please check your address and your phone number before the members’ list is printed', ''),
};
