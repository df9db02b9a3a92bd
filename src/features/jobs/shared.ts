export { deleteJob } from './deleteJob';
export { JobItem } from './lists/JobItem';
