/** A smaller difference comes from rounding, or from a browser that is late to see its keyboard closed. */
const LOWEST_KEYBOARD = 40;

/**
 * Keeps the app in what the keyboard leaves in view, where the browser lays the keyboard over the page. Others shrink
 * the page themselves, and then nothing is left to do.
 */
export function keepAboveKeyboard(): void {
  const view = window.visualViewport;
  if (!view) return;
  const page = document.documentElement;
  let height = 0;

  const follow = () => {
    // A pinch shows less of the page, but enlarged: together they are the same as before.
    const inView = Math.round(view.height * view.scale);
    if (page.clientHeight - inView < LOWEST_KEYBOARD) {
      height = 0;
      for (const name of ['--view-height', '--view-top', '--safe-bottom']) page.style.removeProperty(name);
      return;
    }
    // The browser has moved the page up to show the field. While enlarged, it's the member who moves it.
    if (view.scale < 1.01) page.style.setProperty('--view-top', `${Math.max(0, Math.round(view.pageTop))}px`);
    if (height === inView) return;
    height = inView;
    page.style.setProperty('--view-height', `${height}px`);
    // The keyboard covers the edge that has to stay free otherwise.
    page.style.setProperty('--safe-bottom', '0px');
    document.activeElement?.scrollIntoView({ block: 'nearest' });
  };
  view.addEventListener('resize', follow);
  view.addEventListener('scroll', follow);
}
