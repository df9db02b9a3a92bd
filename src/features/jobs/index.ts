import { door } from '@/navigation/door';

export const JobListing = door(() => import('./lists/JobListing'), 'JobListing');
export const JobDetailsScreenNew = door(() => import('./page/JobDetailsScreenNew'), 'JobDetailsScreenNew');

export const CreateJobPost = door(() => import('./form/CreateJobPost'), 'CreateJobPost');
export const UpdateJobPost = door(() => import('./form/UpdateJobPost'), 'UpdateJobPost');
export const EmployerDashboardScreen = door(
  () => import('./applicants/EmployerDashboardScreen'),
  'EmployerDashboardScreen',
);
