import { door } from '@/navigation/door';

export const LinkWebview = door(() => import('./LinkWebview'), 'LinkWebview');
export const AboutUsPage = door(() => import('./AboutUsPage'), 'AboutUsPage');
export const InstructionDetailsPage = door(() => import('./InstructionDetailsPage'), 'InstructionDetailsPage');
export const SocialInAppWebview = door(() => import('./web/SocialInAppWebview'), 'SocialInAppWebview');
