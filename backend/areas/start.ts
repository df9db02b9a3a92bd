/*
 * Answers the app's first questions, about its base address, version, labels and settings, with
 * fixed values and with addresses built on the origin.
 */
import { type Handlers, ok } from '../call';
import { LABELS_VERSION, labelsIn } from '../labels';

export const handlers: Handlers = {
  getApiBaseUrl: ({ origin }) => ok({ base_url: `${origin}/api/` }),

  getAppUpdateStatus: () =>
    ok({ appVersion: '1', forceUpdate: false, appUpdate: false, languageLabelsVersion: LABELS_VERSION }),

  getLanguageLabels({ origin }) {
    // All four languages go out in one reply, each made with the same origin.
    const texts = (language: 'en' | 'hi' | 'gu' | 'zv') => labelsIn(language, `${origin}/`);
    return ok({ en: texts('en'), hi: texts('hi'), gu: texts('gu'), zv: texts('zv') });
  },

  getSettingsSocial: () => ok({ facebook_enable: false, truecaller_enable: true }),

  getSettings: () => ok({ is_enable_upi: true, is_news_enable: true, is_reward_enable: true, is_job_enable: true }),
};
