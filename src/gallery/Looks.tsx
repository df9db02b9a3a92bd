import { type ComponentType, use, useContext, useEffect, useMemo, useRef } from 'react';
import { Root } from '../app/Root';
import { MyApp } from '../core/MyApp';
import { PlaceContext } from '../navigation/hooks';
import { rootStack } from '../navigation/PageStack';
import { ScreenBoundary } from '../navigation/ScreenBoundary';
import { loadShelves } from './collection';
import styles from './gallery.module.css';

const loading = loadShelves();

/** The shelves in the look of this frame, as a page of the app, so that what they open opens as in the app. */
export function Looks() {
  if (!rootStack.top) rootStack.reset(<Shelves />);
  return <Root />;
}

function Shelves() {
  const shelves = use(loading);
  const main = useRef<HTMLElement>(null);
  useEffect(() => {
    // Fields that take the focus when they open have all taken it in turn.
    MyApp.hideKeyboard();
    main.current?.scrollTo(0, 0);
  }, []);
  return (
    <main ref={main} className={styles.shelves}>
      {shelves.map(({ name, items, error }) => (
        <section key={name} id={name}>
          <h2>{name}</h2>
          {error !== undefined && <pre role="alert">{String(error)}</pre>}
          {items.map(([title, item]) => (
            <Item key={title} title={title} item={item} />
          ))}
        </section>
      ))}
    </main>
  );
}

function Item({ title, item: Component }: { title: string; item: ComponentType }) {
  // What a component opens lies over the gallery; what it closes is nothing, since it was never opened.
  const { onTop } = useContext(PlaceContext);
  const place = useMemo(() => ({ stack: rootStack, id: 0, onTop }), [onTop]);
  return (
    <article>
      <h3>{title}</h3>
      <div className={styles.stage}>
        <PlaceContext value={place}>
          <ScreenBoundary>
            <Component />
          </ScreenBoundary>
        </PlaceContext>
      </div>
    </article>
  );
}
