import { post } from './notation';

export const protocol = [
  post('getThreadListing', 'getThreadListing', 'page=1#'),
  post('getThreadMessages', 'getThreadMessages', 'thread_id'),
  // Sent with the login token and nothing else about the app.
  { ...post('sendEnquiryMessage', 'sendEnquiryMessage', 'thread_id message'), layer: 'plain' as const },
];
