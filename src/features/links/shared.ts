export { InstructionBannerTop } from './InstructionBannerTop';
export { openWhatComesIn } from './openWhatComesIn';
