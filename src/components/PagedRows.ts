import { MyApp } from '@/core/MyApp';
import { Observable } from '@/core/observable';
import type { Loose } from '@/core/record';

/** One page of a list, as `load` returns it. */
export interface Page<T> {
  items: T[];
  /** Whether a further page exists. */
  more: boolean;
  /** How many rows all pages have, where the back end tells. */
  total?: Loose;
}

/** The rows loaded so far, and how the list goes on. */
export interface Rows<T> {
  /** Each row once, even if the back end repeats it. */
  items: T[];
  /** True until the first rows have come, or failed to come. */
  isFirstLoad: boolean;
  isLoading: boolean;
  more: boolean;
  total?: Loose;
  /** Why the last page didn't come. Null if it did, and while it is asked for again. */
  failure: unknown;
}
const START: Rows<never> = { items: [], isFirstLoad: true, isLoading: true, more: true, failure: null };

interface Source<T> {
  load: (page: number) => Promise<Page<T>>;
  idOf: (item: T) => string;
  isInUse: () => boolean;
  /** Called right before rows that were loaded anew replace the old ones. */
  beforeRows?: () => void;
}

type Edit<T> = (items: T[]) => T[];

/** Pages that are asked for together, and shown once all have come. */
interface Question<T> {
  first: number;
  /** Null for a page that hasn't come yet. */
  pages: (Page<T> | null)[];
  /** Changes made since the pages were asked for. They are applied to the reply, too, which may be older. */
  edits: Edit<T>[];
}
const pagesFrom = <T>(first: number, last = first): Question<T> => ({
  first,
  pages: Array(last - first + 1).fill(null),
  edits: [],
});

/** The list ends after so many pages that bring nothing new: the back end may go on repeating rows for ever. */
const BARREN_PAGES = 2;

/** The rows of a list that is loaded page by page. A new request replaces the last one, whose reply is dropped. */
export class PagedRows<T> {
  readonly state = new Observable<Rows<T>>(START);
  source!: Source<T>;
  #question: Question<T> | null = null;
  #lastPage = 0;
  #barren = 0;
  #copy: Promise<void> | undefined;

  /** Starts the list anew. Rows from `stored` show until the first page comes. Returns a function that ends loading. */
  begin(stored?: () => Promise<T[]>): () => void {
    this.#lastPage = 0;
    this.state.set(START);
    void this.refresh();
    const question = this.#question;
    this.#copy = stored?.().then(
      (items) => {
        const isWanted = question === this.#question && this.state.value.isFirstLoad && items.length > 0;
        if (isWanted) this.#show({ items, isFirstLoad: false });
      },
      () => {},
    );
    return () => {
      this.#question = null;
    };
  }

  next = (): void => {
    const { isLoading, failure, more } = this.state.value;
    if (isLoading) return;
    if (failure !== null) void this.#ask(this.#question!);
    else if (more) void this.#ask(pagesFrom(this.#lastPage + 1));
  };
  refresh = (): Promise<void> => this.#ask(pagesFrom(1), true);
  /** Loads all pages so far anew, after a change. A failure isn't told: the member would take it for the change's. */
  reload = (): Promise<void> => this.#ask(pagesFrom(1, Math.max(1, this.#lastPage)));
  change = (edit: Edit<T>): void => {
    this.#question?.edits.push(edit);
    this.#show({ items: edit(this.state.value.items) });
  };

  #show(change: Partial<Rows<T>>): void {
    this.state.set({ ...this.state.value, ...change });
  }

  /** Requests the pages that haven't come yet. With `isTold`, a message tells of a failure. */
  async #ask(question: Question<T>, isTold = false): Promise<void> {
    this.#question = question;
    this.#show({ isLoading: true, failure: null });
    const { first, pages, edits } = question;
    const asked = pages.map(async (known, index) => {
      const page = known ?? (await this.source.load(first + index));
      pages[index] = page;
      return page;
    });
    await Promise.allSettled(asked);
    try {
      const came = await Promise.all(asked);
      if (question !== this.#question) return;
      const before = first === 1 ? [] : this.state.value.items;
      const added = came.flatMap(({ items }) => items);
      const items = edits.reduce((rows, edit) => edit(rows), merged(before, added, this.source.idOf));
      this.#barren = items.length > before.length ? 0 : this.#barren + 1;
      this.#lastPage = first + pages.length - 1;
      const { more: goesOn, total } = came.at(-1)!;
      const more = goesOn && added.length > 0 && this.#barren < BARREN_PAGES;
      if (first === 1) this.source.beforeRows?.();
      this.#show({ items, isFirstLoad: false, isLoading: false, more, total });
    } catch (failure) {
      // The stored rows come first, so that the failure shows beside them.
      await this.#copy;
      if (question !== this.#question) return;
      this.#show({ isFirstLoad: false, isLoading: false, failure });
      // The end of the list shows the failure, too, but whoever refreshes looks at its start.
      if (isTold && this.state.value.items.length > 0 && this.source.isInUse()) MyApp.showFailure(failure);
    }
  }
}

/** Adds rows to others. A row that comes again replaces its older copy, unless it has no id to tell it by. */
function merged<T>(before: T[], added: T[], idOf: (item: T) => string): T[] {
  const places = new Map(before.map((item, place) => [idOf(item), place]));
  const items = [...before];
  for (const item of added) {
    const id = idOf(item);
    const place = id === '' ? undefined : places.get(id);
    if (place !== undefined) items[place] = item;
    else places.set(id, items.push(item) - 1);
  }
  return items;
}
