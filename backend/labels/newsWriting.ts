import type { Labels } from '.';

export const labels: Labels = {
  app_str_is_breaking_news: ['Breaking News?', 'ताज़ा ख़बर है?'],
  app_str_news_publish_soon: [
    'Your news will publish soon after approval from admin and you will get notification as well.',
    'एडमिन की मंज़ूरी के बाद आपका समाचार जल्द प्रकाशित होगा और आपको सूचना भी मिलेगी।',
  ],
};
