/** A document that waits to be sent. */
export interface DocumentData {
  name: string;
  description: string;
  cover: File;
  file: File;
  /** The last day on which it holds, "2026-12-31"; empty for one that always does. */
  expiry: string;
  isShown: boolean;
}
