export { InstructionBannerTop } from './InstructionBannerTop';
export { deepLinkingPage, fetchLinkedPages, navigateToInstructionScreen, newPostPage } from './opening';
export { openWhatComesIn } from './openWhatComesIn';
