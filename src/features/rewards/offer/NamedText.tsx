import type { ReactNode } from 'react';

/** A text under its name; nothing for an empty one. */
export const NamedText = ({ name, children }: { name: string; children: ReactNode }) =>
  children && (
    <section>
      <h3>{name}:</h3>
      <p>{children}</p>
    </section>
  );
