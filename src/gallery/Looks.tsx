import { type ReactNode, use, useContext, useEffect, useMemo, useRef } from 'react';
import { Root } from '@/app/Root';
import { MyApp } from '@/core/MyApp';
import { PlaceContext } from '@/navigation/hooks';
import { rootStack } from '@/navigation/PageStack';
import { showDialog, showSheet } from '@/navigation/RouteGenerator';
import { ScreenBoundary } from '@/navigation/ScreenBoundary';
import { type Kind, loadShelves, type Shelf } from './collection';
import styles from './gallery.module.css';

const loading = loadShelves();

/** All components in one look. They stand on a page of the app, so that what they open opens as in the app. */
export function Looks() {
  if (!rootStack.top) rootStack.reset(<Shelves />);
  return <Root />;
}

function Shelves() {
  const shelves = use(loading);
  const main = useRef<HTMLElement>(null);
  useEffect(() => {
    // Fields that take the focus as they are drawn have scrolled the page: this goes back to its top.
    const timer = setTimeout(() => {
      MyApp.hideKeyboard();
      main.current?.scrollTo(0, 0);
    });
    return () => clearTimeout(timer);
  }, []);
  return (
    <main ref={main} className={styles.shelves}>
      {shelves.map(({ name, items, error }) => (
        <section key={name} id={name}>
          <h2>{name}</h2>
          {error !== undefined && <pre role="alert">{String(error)}</pre>}
          {items.map((item) => (
            <Item key={item.title} {...item} />
          ))}
        </section>
      ))}
    </main>
  );
}

/** The functions that open what doesn't stand within a page. */
const openers: Partial<Record<Kind, (content: ReactNode) => unknown>> = {
  dialogs: showDialog,
  sheets: showSheet,
  pages: (page) => rootStack.open('page', page),
};

function Item({ title, kind, component: Component }: Shelf['items'][number]) {
  // Components may open something over the gallery. They can't close anything, since nothing on the stack has the id 0.
  const { onTop } = useContext(PlaceContext);
  const place = useMemo(() => ({ stack: rootStack, id: 0, onTop }), [onTop]);
  const open = openers[kind];
  return (
    <article>
      <h3>
        {title}
        {open && (
          <button type="button" aria-label={`Open ${title}`} onClick={() => open(<Component />)}>
            Open
          </button>
        )}
      </h3>
      <div className={styles[kind]}>
        <PlaceContext value={place}>
          <ScreenBoundary>
            <Component />
          </ScreenBoundary>
        </PlaceContext>
      </div>
    </article>
  );
}
