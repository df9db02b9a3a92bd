export { openReport } from './report/openReport';
