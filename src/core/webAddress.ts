/**
 * Pages and documents are loaded over http and https only, whatever address reaches the app. One that begins with a
 * name, as "https://club.example@other.example" does, only pretends to lead there.
 */
export function isWebAddress(address: string): boolean {
  try {
    const { protocol, username } = new URL(address);
    return /^https?:$/.test(protocol) && username === '';
  } catch {
    return false;
  }
}

/** The first web address in a text, without the punctuation that ends the sentence around it. */
export function firstWebAddress(text: string): string {
  const address = /https?:\/\/[^\s<>"]+/i.exec(text)?.[0].replace(/[).,;:!?'*\]]+$/, '') ?? '';
  return isWebAddress(address) ? address : '';
}
