const SIZE = 100;
/** From this factor on, letters are so large that a word doesn't fit its share of a row. */
const LARGE = 1.5;

/**
 * Tells the style sheets by which factor a phone's own setting enlarges letters, as `--text-zoom`: lengths don't follow
 * that setting, not even those in `em`. `data-large-text` marks the page where letters are very large.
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
