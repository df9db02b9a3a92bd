export { InstructionBannerTop } from './InstructionBannerTop';
export { fetchLinkedPages, navigateToInstructionScreen, newPostPage } from './opening';
export { openWhatComesIn } from './openWhatComesIn';
