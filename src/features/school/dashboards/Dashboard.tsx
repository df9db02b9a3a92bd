import type { ReactNode, Ref } from 'react';
import { LoadedPage } from '@/components/LoadedPage';
import { PullToRefresh } from '@/components/PullToRefresh';
import { Spinner } from '@/components/Spinner';
import type { Loaded } from '@/components/useLoad';
import styles from './Dashboard.module.css';

interface DashboardProps<T> {
  title: string;
  picture: string;
  /** Stands above what has been loaded, with a button beside it. */
  heading: string;
  action?: ReactNode;
  /** Gets the heading's element. */
  headRef?: Ref<HTMLElement>;
  page: Loaded<T>;
  children: (data: T) => ReactNode;
}

/** The frame of a school's dashboard. It stands from the start, so that little of the group's page moves later. */
export function Dashboard<T>({ title, picture, heading, action, headRef, page, children }: DashboardProps<T>) {
  return (
    <section className={styles.dashboard}>
      <PullToRefresh onRefresh={page.reload} />
      <h2>{title}</h2>
      <img src={picture} alt="" width={250} height={115} />
      <header ref={headRef}>
        <h3>{heading}</h3>
        {action}
      </header>
      <LoadedPage
        page={page}
        placeholder={
          <div className={styles.loading}>
            <Spinner />
          </div>
        }
      >
        {children}
      </LoadedPage>
    </section>
  );
}
