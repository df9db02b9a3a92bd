/**
 * Whether this can be a pincode. India's have six digits, often with a blank: "395 003". Those of other countries can
 * be shorter.
 */
export const isPincode = ({ country, pincode }: { country: string; pincode: string }): boolean =>
  ['', 'india'].includes(country.toLowerCase()) ? /^\d{3} ?\d{3}$/.test(pincode.trim()) : pincode.trim().length > 2;
