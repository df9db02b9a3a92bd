/** Writes a text message to the server's console, as there is no phone. */
function textMessage(phone: string, text: string): void {
  if (typeof process !== 'undefined') process.stdout?.write(`[text message to ${phone}] ${text}\n`);
}

/** Returns six random digits. */
export const newCode = () => String(crypto.getRandomValues(new Uint32Array(1))[0]! % 1_000_000).padStart(6, '0');

/**
 * The one-time codes that were "sent" to phones. Replies never have them. Tests read them here:
 * `backend().store.of(codesSeed).sentTo('9876500000')`.
 */
export function codesSeed() {
  const codes = new Map<string, string>();
  const proven = new Set<string>();
  const keyOf = (phone: unknown, countryCode: unknown) => `${countryCode}${phone}`;
  return {
    sentTo: (phone: string, countryCode = '+91') => codes.get(keyOf(phone, countryCode)) ?? '',
    send(phone: unknown, countryCode: unknown): void {
      const code = newCode();
      codes.set(keyOf(phone, countryCode), code);
      textMessage(keyOf(phone, countryCode), `Your code for the club is ${code}.`);
    },
    isRight: (phone: unknown, countryCode: unknown, code: unknown) => codes.get(keyOf(phone, countryCode)) === code,
    /** Removes a code that was used. */
    spend(phone: unknown, countryCode: unknown): void {
      codes.delete(keyOf(phone, countryCode));
      proven.add(keyOf(phone, countryCode));
    },
    isProven: (phone: unknown, countryCode: unknown) => proven.has(keyOf(phone, countryCode)),
  };
}
