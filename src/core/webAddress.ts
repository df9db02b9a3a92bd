/**
 * Whether a page or document may be loaded from this address: only over http and https. An address with a name in it,
 * as "https://club.example@other.example", only pretends to lead there.
 */
export function isWebAddress(address: string): boolean {
  try {
    const { protocol, username } = new URL(address);
    return /^https?:$/.test(protocol) && username === '';
  } catch {
    return false;
  }
}

/**
 * Returns the first web address in a text, without the punctuation that ends the sentence around it. Empty if there is
 * none.
 */
export function firstWebAddress(text: string): string {
  const address = /https?:\/\/[^\s<>"]+/i.exec(text)?.[0].replace(/[).,;:!?'*\]]+$/, '') ?? '';
  return isWebAddress(address) ? address : '';
}
