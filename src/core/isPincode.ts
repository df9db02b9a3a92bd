/** India's have six digits, in letters often with a blank between; those of other countries can be shorter. */
export const isPincode = ({ country, pincode }: { country: string; pincode: string }): boolean =>
  ['', 'india'].includes(country.toLowerCase()) ? /^\d{3} ?\d{3}$/.test(pincode.trim()) : pincode.trim().length > 2;
