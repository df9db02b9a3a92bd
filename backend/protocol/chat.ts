import { post } from './notation';

export const protocol = [
  post('getThreadListing', 'getThreadListing', 'page=1#'),
  post('getThreadMessages', 'getThreadMessages', 'thread_id'),
  // This request has the login token, but no other headers about the app.
  { ...post('sendEnquiryMessage', 'sendEnquiryMessage', 'thread_id message'), layer: 'plain' as const },
];
