export const Strings = {
  token_prefix: 'Bearer ',
  pagination_limit: 20,
};
