import '../app/theme.css';
import { setFlavour } from '../core/globals';

document.documentElement.classList.add('md');
setFlavour({
  base_url: `${location.origin}/api/`,
  assetpath_image: 'assets/pexon/image/',
  application_id: '2',
  accentColor: 0xffbf8c39,
  accentColor1: 0xff1b1406,
  term_condition_url: '',
  web_url: `${location.origin}/`,
  share_url: `${location.origin}/s/`,
  app_name: 'Varnaks Club',
});
