import { openOutside } from './links';

/** Returns a number as any phone dials it. It begins with the country's code, unless it has one already. */
function dialled(code: string, number: string): string {
  const digits = number.replace(/\D/g, '');
  if (/^\D*(\+|00)/.test(number)) return `+${digits.replace(/^00/, '')}`;
  const country = code.replace(/\D/g, '');
  // Forms drop the plus of "+91". India's numbers have ten digits, so this one has the code in front.
  if (['', '91'].includes(country) && /^91\d{10}$/.test(digits)) return `+${digits}`;
  // The zero before a number is only dialled within its country.
  return country ? `+${country}${digits.replace(/^0/, '')}` : digits;
}

/** Opens the dialler. `code` is the country's, and may be empty. */
export const callNumber = (code: string, number: string): Promise<boolean> =>
  openOutside(`tel:${dialled(code, number)}`);

/** Opens a chat, with a text ready to be sent. */
export function openWhatsApp(code: string, number: string, text = ''): Promise<boolean> {
  const chat = import.meta.env.VITE_WHATSAPP_CHAT + dialled(code, number).replace('+', '');
  return openOutside(text ? `${chat}?text=${encodeURIComponent(text)}` : chat);
}
