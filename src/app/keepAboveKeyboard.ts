/**
 * The least height of a keyboard, in pixels. Smaller differences come from rounding, or from a browser that reports a
 * closed keyboard late.
 */
const LOWEST_KEYBOARD = 40;

/**
 * Keeps the app above the keyboard in browsers that lay the keyboard over the page. Others shrink the page themselves.
 */
export function keepAboveKeyboard(): void {
  const view = window.visualViewport;
  if (!view) return;
  const page = document.documentElement;
  let height = 0;

  const follow = () => {
    // Two fingers can enlarge the page: less of it is in view then, but that isn't the keyboard.
    const inView = Math.round(view.height * view.scale);
    if (page.clientHeight - inView < LOWEST_KEYBOARD) {
      height = 0;
      for (const name of ['--view-height', '--view-top', '--safe-bottom']) page.style.removeProperty(name);
      return;
    }
    // The browser has moved the page up to show the field. On an enlarged page, the member may have moved it.
    if (view.scale < 1.01) page.style.setProperty('--view-top', `${Math.max(0, Math.round(view.pageTop))}px`);
    if (height === inView) return;
    height = inView;
    page.style.setProperty('--view-height', `${height}px`);
    // The keyboard covers the edge that otherwise has to stay free.
    page.style.setProperty('--safe-bottom', '0px');
    document.activeElement?.scrollIntoView({ block: 'nearest' });
  };
  view.addEventListener('resize', follow);
  view.addEventListener('scroll', follow);
}
