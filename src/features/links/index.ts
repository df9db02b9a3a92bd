/*
 * Offers the folder's screens with their code behind dynamic imports. Each string must name an
 * export of the module beside it.
 */
import { lazyScreen } from '@/navigation/lazyScreen';

export const LinkWebview = lazyScreen(() => import('./LinkWebview'), 'LinkWebview');
export const AboutUsPage = lazyScreen(() => import('./AboutUsPage'), 'AboutUsPage');
export const InstructionDetailsPage = lazyScreen(() => import('./InstructionDetailsPage'), 'InstructionDetailsPage');
export const SocialInAppWebview = lazyScreen(() => import('./web/SocialInAppWebview'), 'SocialInAppWebview');
