export { LoadJobs } from './lists/JobCard';
export { JobItem } from './lists/JobItem';
