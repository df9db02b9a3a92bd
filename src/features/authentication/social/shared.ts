export { MobileLink, ProviderButtons } from './ProviderButtons';
export { loadSignInSettings } from './providers';
