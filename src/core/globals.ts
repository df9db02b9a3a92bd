import { onForgetMember } from './memberValue';

export interface Flavour {
  base_url: string;
  assetpath_image: string;
  application_id: string;
  accentColor: number;
  accentColor1: number;
  term_condition_url: string;
  web_url: string;
  share_url: string;
  app_name: string;
}

/**
 * The process-wide values. The entry file sets the flavour's before anything else runs; only `base_url`
 * and `term_condition_url` change later, once, at the start-up checks. None of them is saved.
 */
export const globals = {
  base_url: '',
  assetpath_image: '',
  application_id: '',
  accentColor: undefined as number | undefined,
  accentColor1: undefined as number | undefined,
  term_condition_url: '',
  web_url: '',
  share_url: '',
  app_name: '',

  currentLangCode: undefined as string | undefined,
  languageLabelsString: undefined as string | undefined,
  extendedLangString: undefined as string | undefined,
  currentLatitude: '0.0',
  currentLongitude: '0.0',
  currentAppVersion: '',
  userID: undefined as string | undefined,
  userName: undefined as string | undefined,
  isEnableUpi: false,

  device_token: '',
  device_id: '',
  device_type: '',
};

export function setFlavour(flavour: Flavour): void {
  Object.assign(globals, flavour);
}

onForgetMember(() => {
  globals.userID = undefined;
  globals.userName = undefined;
  globals.isEnableUpi = false;
});
