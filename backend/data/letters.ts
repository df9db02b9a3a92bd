export interface LetterTemplate {
  id: number;
  /** The group that saved it; null for those that all groups can write on. */
  group: number | null;
  name: string;
  description: string;
  html: string | null;
}

/** What was written to a member of a group. */
export interface WrittenLetter {
  template: number;
  group: number;
  author: number;
  addressee: number;
  html: string;
}

const INVITATION = `<table border="1" width="100%" cellpadding="8"><tbody>
<tr><td colspan="2" align="center" bgcolor="#f3e3c8"><h2>[GROUP]</h2></td></tr>
<tr><td>Day</td><td>[DATE]</td></tr><tr><td>Place</td><td>[PLACE]</td></tr>
</tbody></table>
<p>Dear [USERNAME],</p>
<p>we would be very glad to have you with us. Please come a little earlier, so that there is time for tea and for a \
look around before we begin. <b>Friends and family are welcome, too.</b></p>
<ul><li>Bring something to sit on.</li><li>Tell us if you need a lift home.</li></ul>
<p style="text-align: right">With kind regards,<br>[GROUP]</p>`;

const THANKS = `<p>Dear [USERNAME],</p><p>thank you for walking with us, in sun and in rain.</p><p>[GROUP], [DATE]</p>`;

export function lettersSeed() {
  const templates: LetterTemplate[] = [
    { id: 1, group: null, name: 'Invitation', description: 'To a meeting or a celebration', html: INVITATION },
    { id: 2, group: null, name: 'Blank', description: 'Write whatever you like', html: null },
    { id: 3, group: 6, name: 'Thank you', description: 'For a year of Sundays', html: THANKS },
  ];
  return {
    templates,
    written: [] as WrittenLetter[],
    find: (id: unknown) => templates.find((template) => template.id === Number(id)),
  };
}
