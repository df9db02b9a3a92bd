import { type Handlers, ok } from '../call';
import { LABELS_VERSION, labelsIn } from '../labels';

export const handlers: Handlers = {
  getApiBaseUrl: ({ origin }) => ok({ base_url: `${origin}/api/` }),

  getAppUpdateStatus: () =>
    ok({ appVersion: '1', forceUpdate: false, appUpdate: false, languageLabelsVersion: LABELS_VERSION }),

  getLanguageLabels: () => ok({ en: labelsIn('en'), hi: labelsIn('hi'), gu: labelsIn('gu'), zv: labelsIn('zv') }),

  getSettingsSocial: () => ok({ facebook_enable: false, truecaller_enable: true }),

  getSettings: () => ok({ is_enable_upi: true, is_news_enable: true, is_reward_enable: true, is_job_enable: true }),
};
