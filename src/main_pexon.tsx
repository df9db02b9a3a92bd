/*
 * Sets this flavour's addresses, image path, colours and name, then starts the app, with
 * `setFlavour` finished before `startApp` is called.
 */
import { startApp } from './app/startApp';
import { AppColors } from './core/AppColors';
import { setFlavour } from './core/globals';
import { settings } from './core/settings';

setFlavour({
  base_url: settings.liveApiUrl,
  assetpath_image: 'assets/pexon/image/',
  application_id: '2',
  accentColor: AppColors.colorAccentPexon,
  accentColor1: 0xff1b1406,
  term_condition_url: settings.termsUrl,
  web_url: settings.webUrl,
  share_url: settings.shareUrl,
  app_name: 'Varnaks Club',
});
void startApp();
