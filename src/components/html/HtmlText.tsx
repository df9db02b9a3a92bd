import DOMPurify, { type Config } from 'dompurify';
import { type MouseEvent, useMemo } from 'react';
import { openOrTell } from '@/core/openOrTell';
import { openOutside } from '@/platform/links';
import styles from './HtmlText.module.css';

const CONFIG: Config & { RETURN_TRUSTED_TYPE: false } = {
  USE_PROFILES: { html: true },
  // A text can neither ask for input in the app's name nor restyle the app.
  FORBID_TAGS: ['form', 'input', 'button', 'select', 'textarea', 'style', 'dialog'],
  // No video or sound starts by itself.
  FORBID_ATTR: ['autoplay'],
  SANITIZE_NAMED_PROPS: true,
  RETURN_TRUSTED_TYPE: false,
};

/** Finds a tag. Texts from before the editor have none, and their line breaks become `<br>`. */
const TAG = /<[a-z][^>]*>/i;

const WITHOUT_LINKS = { ...CONFIG, FORBID_TAGS: [...CONFIG.FORBID_TAGS!, 'a', 'area'] };

/** Returns a text from outside as HTML, without whatever could run or pretend to be the app. */
export const cleanHtml = (text: string, config = CONFIG): string =>
  DOMPurify.sanitize(TAG.test(text) ? text : text.replaceAll('\n', '<br>'), config);

interface HtmlTextProps {
  html: string;
  /** Shows links as plain text, for a text within something that is tapped as a whole. */
  noLinks?: boolean;
  /** Gets a tapped link's address; without it the system opens it. */
  onLink?: (address: string) => unknown;
  /** Fits wide tables into the width, since nobody can scroll them on paper. */
  isLetter?: boolean;
  className?: string;
}

/** The one component that draws HTML from outside: whatever could run or pretend to be the app is taken out. */
export function HtmlText({ html, noLinks = false, onLink = openLink, isLetter, className = '' }: HtmlTextProps) {
  const clean = useMemo(() => ({ __html: cleanHtml(html, noLinks ? WITHOUT_LINKS : CONFIG) }), [html, noLinks]);
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: links turn a key press into a click themselves
    // biome-ignore lint/a11y/noStaticElementInteractions: only the links inside react
    <div
      className={`${styles.text} ${isLetter ? styles.letter : ''} ${className}`}
      onClick={(event) => follow(event, onLink)}
      // biome-ignore lint/security/noDangerouslySetInnerHtml: sanitised above
      dangerouslySetInnerHTML={clean}
    />
  );
}

const openLink = (address: string) => openOrTell(openOutside(address));

function follow(event: MouseEvent, onLink: (address: string) => unknown): void {
  const link = (event.target as Element).closest('a, area');
  if (!link) return;
  event.preventDefault();
  onLink(link.getAttribute('href') ?? '');
}
