import axe from 'axe-core';
import { afterEach, expect, vi } from 'vitest';
import { cleanup } from 'vitest-browser-react';
import stackStyles from '@/navigation/StackView.module.css';

const ENTRY = `.${stackStyles.entry}`;

/** Pages, sheets and dialogs that the page stack has removed from the document. */
const closed: Element[] = [];
function keepClosed(changes: MutationRecord[]): void {
  for (const node of changes.flatMap(({ removedNodes }) => [...removedNodes])) {
    if (node instanceof Element && node.matches(ENTRY)) closed.push(node);
  }
}
const changes = new MutationObserver(keepClosed);
changes.observe(document, { childList: true, subtree: true });

/**
 * After each test, an accessibility checker looks at every page, sheet and dialog that the test has opened, as it was
 * last seen: at names, contrasts and whatever else members need who can't see well or use no finger.
 */
afterEach(async () => {
  // The checker waits with timers, which the test may have replaced.
  vi.useRealTimers();
  keepClosed(changes.takeRecords());
  const open = [...document.body.children].flatMap(({ children }) => [...children]);
  // After this, React leaves the elements alone, so that each can be checked by itself.
  await cleanup();
  const faults: string[] = [];
  const screens = apart([...open, ...closed.splice(0)]);
  for (const page of screens.flatMap(pagesIn)) faults.push(...namelessness(page));
  for (const screen of screens) faults.push(...(await faultsOf(screen)));
  expect(faults).toEqual([]);
});

/** Takes covered pages out of the screens that hold them, so that each is checked by itself. */
function apart(screens: Element[]): Element[] {
  const covered = screens.flatMap((screen) => [...screen.querySelectorAll(`${ENTRY}[inert]`)]);
  for (const one of covered) one.remove();
  return [...screens, ...covered];
}

/** Returns the app's own pages within a screen. A frame that a test draws around a component needs no name. */
const pagesIn = (screen: Element) =>
  [...screen.querySelectorAll('main[class]')].map((content) => content.closest(ENTRY)).filter((page) => page !== null);

/** Returns a fault unless the page has exactly one main heading, which tells members who can't see where they are. */
function namelessness(page: Element): string[] {
  const headings = [...page.querySelectorAll('h1')].filter((heading) => heading.closest(ENTRY) === page);
  if (headings.length === 1) return [];
  return [`one PageTitle, not ${headings.length}: ${page.textContent.slice(0, 80)}`];
}

async function faultsOf(screen: Element): Promise<string[]> {
  screen.removeAttribute('inert');
  screen.removeAttribute('aria-hidden');
  screen.classList.remove(stackStyles.hidden!);
  const place = document.body.appendChild(document.createElement('div'));
  place.append(screen);
  for (const animation of document.getAnimations()) animation.cancel();
  const { violations } = await axe.run(place, { resultTypes: ['violations'], iframes: false, preload: false });
  place.remove();
  return violations.flatMap(({ id, nodes }) =>
    nodes.map(({ html, failureSummary }) => `${id}: ${html}\n${failureSummary}`),
  );
}
