export { openWebPage } from './openWebPage';
export { openReport } from './report/openReport';
export { linksOf } from './socialLinks';
