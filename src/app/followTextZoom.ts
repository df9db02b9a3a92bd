const SIZE = 100;
/** From here on, a word is too wide for its share of a row. */
const LARGE = 1.5;

/**
 * Phones enlarge letters by their own setting, which no length of a style sheet follows, not even `em`. This gives the
 * factor to the style sheets, for those parts that need more room then, and marks the page where letters are very large.
 */
export function followTextZoom(): void {
  const letter = document.createElement('span');
  letter.ariaHidden = 'true';
  letter.textContent = 'x';
  letter.style.cssText = `position: fixed; visibility: hidden; font-size: ${SIZE}px; line-height: 1`;
  document.body.append(letter);
  new ResizeObserver(() => {
    const page = document.documentElement;
    const zoom = letter.offsetHeight / SIZE;
    page.style.setProperty('--text-zoom', String(zoom));
    page.toggleAttribute('data-large-text', zoom >= LARGE);
  }).observe(letter);
}
