/*
 * Puts the gallery into two iframes, the second with Ionic's iOS mode set in its address, and
 * offers a link that switches the language of both.
 */
import { useRef } from 'react';
import { shelfNames } from './collection';
import styles from './gallery.module.css';

/** The gallery in both looks, side by side. The buttons above scroll both to the same components. */
export function Frames({ lang }: { lang: string }) {
  const frames = useRef<HTMLElement>(null);
  // The name of a shelf is also the id of its section within each frame. A frame whose document or
  // section isn't there yet is passed over.
  function show(shelf: string): void {
    for (const frame of frames.current!.querySelectorAll('iframe')) {
      frame.contentDocument?.getElementById(shelf)?.scrollIntoView({ behavior: 'smooth' });
    }
  }
  return (
    <div className={styles.page}>
      <nav>
        <a href={lang === 'hi' ? '?' : '?lang=hi'}>{lang === 'hi' ? 'English' : 'हिन्दी'}</a>
        {shelfNames.map((name) => (
          <button type="button" key={name} onClick={() => show(name)}>
            {name}
          </button>
        ))}
      </nav>
      <main ref={frames}>
        <iframe title="Android" src={`?frame&lang=${lang}`} />
        <iframe title="iPhone" src={`?frame&lang=${lang}&ionic:mode=ios`} />
      </main>
    </div>
  );
}
