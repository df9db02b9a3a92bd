export { openOrTell, openWebPage } from './openOrTell';
export { openReport } from './report/openReport';
export { linksOf } from './socialLinks';
