import { createRoot } from 'react-dom/client';
import { AppColors, css } from '@/core/AppColors';
import { globals, setFlavour } from '@/core/globals';
import { settings } from '@/core/settings';
import { isIOS } from '@/platform/device';
import { labelsIn } from '../../backend/labels';
import '@/app/theme';
import '@/app/start/otherScripts';
import { Frames } from './Frames';
import { Looks } from './Looks';

/**
 * Every component in its states, for whoever changes one. `/gallery.html` shows both looks side by side,
 * each in a frame of its own; `?frame` is what stands in them.
 */
const options = new URLSearchParams(location.search);
const lang = options.get('lang') === 'hi' ? 'hi' : 'en';

setFlavour({
  base_url: `${location.origin}/api/`,
  assetpath_image: 'assets/pexon/image/',
  application_id: '2',
  accentColor: AppColors.colorAccentPexon,
  accentColor1: 0xff1b1406,
  term_condition_url: '',
  web_url: settings.webUrl,
  share_url: settings.shareUrl,
  app_name: 'Varnaks Club',
});
globals.currentLangCode = lang;
globals.languageLabelsString = JSON.stringify(labelsIn(lang));

const page = document.documentElement;
page.classList.add(isIOS ? 'ios' : 'md');
page.style.setProperty('--accent', css(AppColors.colorAccent));
page.style.setProperty('--accent1', css(AppColors.colorAccent1));
createRoot(document.getElementById('root')!).render(options.has('frame') ? <Looks /> : <Frames lang={lang} />);
