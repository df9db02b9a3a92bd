/** Turns the digits of Hindi and Gujarati into 0 to 9. */
export const latinDigits = (text: string): string =>
  text.replace(/[०-९૦-૯]/g, (digit) => String(digit.charCodeAt(0) - (digit < '૦' ? 0x966 : 0xae6)));
