const SIZE = 100;

/**
 * Phones enlarge letters by their own setting, which no length of a style sheet follows, not even `em`. This gives the
 * factor to the style sheets, for those parts that need more room then.
 */
export function followTextZoom(): void {
  const letter = document.createElement('span');
  letter.ariaHidden = 'true';
  letter.textContent = 'x';
  letter.style.cssText = `position: fixed; visibility: hidden; font-size: ${SIZE}px; line-height: 1`;
  document.body.append(letter);
  new ResizeObserver(() => {
    document.documentElement.style.setProperty('--text-zoom', String(letter.offsetHeight / SIZE));
  }).observe(letter);
}
