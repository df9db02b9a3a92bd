import type { MasterTemplaes } from '@/api/letters';
import { today } from '@/core/dates';
import { Strings } from '@/core/Strings';

/** Whom a letter is for, and what it is written on. */
export interface Letter {
  /** The group in whose name it is written. */
  siteId: string;
  groupName: string;
  memberId: string;
  memberName: string;
  template: MasterTemplaes;
}

const inHtml = (text: string) => text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

/** Puts the names and today's date into a template; what else stands in brackets stays. */
export function getReplacedVariableContent(html: string, { memberName, groupName }: Letter): string {
  const values: Record<string, string> = {
    '[USERNAME]': memberName,
    '[GROUP]': groupName,
    '[DATE]': Strings.getDateOfBirth(today()),
  };
  // In one pass, since a name may itself look like a variable.
  return html.replace(/\[(USERNAME|GROUP|DATE)\]/g, (variable) => inHtml(values[variable]!));
}
