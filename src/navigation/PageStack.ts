import type { ReactNode } from 'react';
import { GivenUp } from '@/core/GivenUp';
import { MyApp } from '@/core/MyApp';
import { Observable } from '@/core/observable';

export type EntryKind = 'page' | 'sheet' | 'dialog' | 'drawer';

export interface Entry {
  readonly id: number;
  readonly kind: EntryKind;
  readonly element: ReactNode;
  /** Whether `cover` has opened this page: no way back leads below it. */
  readonly isCover?: boolean;
  /** Whether a tap outside, Escape or a back press closes the entry. A back press always closes pages. */
  readonly dismissible: boolean;
  /** Whether the entry is closed, and only drawn until it has moved away. */
  readonly leaving: boolean;
}

export interface OpenOptions<Result = unknown> {
  /** Called when the entry closes, with the result that its `useClose` was given, if any. */
  callback?: (result?: Result) => void;
  dismissible?: boolean;
}

/** Called before a back press closes a page. True if the page shall stay open. */
export type BackGuard = () => boolean;

/** Milliseconds that a closed entry stays drawn while it moves away; the style sheet's animations are as long. */
const LEAVING_TIME = 240;

let lastId = 0;

/**
 * The pages, sheets and dialogs that lie over one another on the screen. Each is a React element that stays mounted
 * while it is covered. The dashboard's tabs have stacks of their own inside the root one.
 */
export class PageStack {
  readonly entries = new Observable<readonly Entry[]>([]);
  readonly #callbacks = new Map<number, (result: unknown) => void>();
  #guards: { id: number; guard: BackGuard }[] = [];

  get present(): readonly Entry[] {
    return this.entries.value.filter(({ leaving }) => !leaving);
  }

  get top(): Entry | undefined {
    return this.present.at(-1);
  }

  open<Result>(
    kind: EntryKind,
    element: ReactNode,
    { callback, dismissible = true }: OpenOptions<Result> = {},
  ): number {
    if (kind === 'page') MyApp.removePageMessages();
    const id = ++lastId;
    if (callback) this.#callbacks.set(id, callback as (result: unknown) => void);
    this.entries.set([...this.entries.value, { id, kind, element, dismissible, leaving: false }]);
    return id;
  }

  isOpen(id: number): boolean {
    return this.present.some((entry) => entry.id === id);
  }

  /**
   * Closes this entry, wherever it lies in the stack. Does nothing if it is closed already. The entry is seen moving
   * away, unless the stack isn't drawn yet.
   */
  close(id: number, result?: unknown): void {
    const entry = this.entries.value.find((one) => one.id === id);
    if (!entry || entry.leaving) return;
    // Messages stay when a dialog closes: they are about the page below.
    if (entry.kind === 'page' && entry === this.top) MyApp.removePageMessages();
    const drop = () => this.entries.set(this.entries.value.filter((one) => one.id !== id));
    if (this.entries.isFollowed) {
      this.entries.set(this.entries.value.map((one) => (one === entry ? { ...one, leaving: true } : one)));
      setTimeout(drop, LEAVING_TIME);
    } else drop();
    const callback = this.#callbacks.get(id);
    this.#callbacks.delete(id);
    callback?.(result);
  }

  /** Closes this entry, and opens a page in its place. Does nothing if the entry is closed already. */
  replace(id: number, element: ReactNode): void {
    const old = this.present.find((entry) => entry.id === id);
    if (!old) return;
    if (old === this.top) MyApp.removePageMessages();
    const page: Entry = { ...old, id: ++lastId, kind: 'page', element, dismissible: true };
    this.entries.set(this.entries.value.flatMap((entry) => (entry === old ? [entry, page] : [entry])));
    this.close(id);
  }

  replaceTop(element: ReactNode): void {
    if (this.top) this.replace(this.top.id, element);
    else this.open('page', element);
  }

  /** Removes everything and opens this page. The callbacks of what is removed aren't called. */
  reset(element: ReactNode): number {
    this.#callbacks.clear();
    this.entries.set([]);
    return this.open('page', element);
  }

  /** Lays a page over all that is open, which stays as it is until `uncover`. */
  cover(element: ReactNode): void {
    const id = this.open('page', element);
    this.entries.set(this.entries.value.map((entry) => (entry.id === id ? { ...entry, isCover: true } : entry)));
  }

  /** Closes everything above the page that `cover` has opened. False if there is no such page. */
  toCover(): boolean {
    const place = this.#coverPlace;
    for (const { id } of this.present.slice(place + 1).reverse()) if (place >= 0) this.close(id);
    return place >= 0;
  }

  /**
   * Closes the page that `cover` has opened, and everything above it. False if nothing lies below, or there is no such
   * page.
   */
  uncover(): boolean {
    if (this.#coverPlace < 1) return false;
    this.toCover();
    this.close(this.top!.id);
    return true;
  }

  /** Waits until the page that `cover` laid over the others is gone. Throws `GivenUp` if they went, too. */
  async uncovered(): Promise<void> {
    const [first] = this.entries.value;
    if (this.#coverPlace < 0) return;
    await new Promise<void>((resolve) => {
      const end = this.entries.subscribe(() => {
        if (this.#coverPlace > 0) return;
        end();
        resolve();
      });
    });
    if (!first || !this.isOpen(first.id)) throw new GivenUp();
  }

  /** Removes everything below the page that `cover` has opened. The callbacks of what is removed aren't called. */
  dropCovered(): void {
    const place = this.entries.value.findIndex(({ isCover }) => isCover);
    for (const { id } of this.entries.value.slice(0, Math.max(0, place))) this.#callbacks.delete(id);
    if (place > 0) this.entries.set(this.entries.value.slice(place));
  }

  get #coverPlace(): number {
    return this.present.findIndex(({ isCover }) => isCover);
  }

  /** Whether there is nothing here that a back press could close. */
  get isAtStart(): boolean {
    const { top } = this;
    return !top || (top.kind === 'page' && (this.present.length === 1 || top.isCover === true));
  }

  /** Closes every page above the first. */
  toFirst(): void {
    for (const { id } of this.present.slice(1).reverse()) this.close(id);
  }

  guard(id: number, guard: BackGuard): () => void {
    const entry = { id, guard };
    this.#guards.push(entry);
    return () => {
      this.#guards = this.#guards.filter((one) => one !== entry);
    };
  }

  /** Asks the entry's guards: true if one keeps it open, as a form with unsaved changes does. */
  #isHeld(id: number): boolean {
    return this.#guards
      .filter((one) => one.id === id)
      .toReversed()
      .some(({ guard }) => guard());
  }

  /**
   * Closes this entry unless a guard keeps it open. For buttons inside it, which also close what a back press doesn't.
   */
  leave(id: number): void {
    if (!this.#isHeld(id)) this.close(id);
  }

  /** Handles a back press. False if there was nothing left to close. */
  back(): boolean {
    const top = this.top;
    if (!top) return false;
    if (this.#isHeld(top.id)) return true;
    if (this.isAtStart) return false;
    if (top.kind !== 'page' && !top.dismissible) return true;
    this.close(top.id);
    return true;
  }
}

/** The stack that fills the screen. Links, taps on notifications and dialogs use it. */
export const rootStack = new PageStack();
