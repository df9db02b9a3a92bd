import { lazyScreen } from '@/navigation/lazyScreen';

export const JobListing = lazyScreen(() => import('./lists/JobListing'), 'JobListing');
export const JobDetailsScreenNew = lazyScreen(() => import('./page/JobDetailsScreenNew'), 'JobDetailsScreenNew');

export const CreateJobPost = lazyScreen(() => import('./form/CreateJobPost'), 'CreateJobPost');
export const UpdateJobPost = lazyScreen(() => import('./form/UpdateJobPost'), 'UpdateJobPost');
export const EmployerDashboardScreen = lazyScreen(
  () => import('./applicants/EmployerDashboardScreen'),
  'EmployerDashboardScreen',
);
