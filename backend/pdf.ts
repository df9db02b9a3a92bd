const shown = (text: string) => `(${text.replace(/[\\()]/g, '\\$&')}) Tj`;

/** Returns the PDF objects of a page. `number` is that of the first one. */
function pageOf([title = '', ...lines]: string[], number: number): string[] {
  const content = `BT 72 760 Td /F 22 Tf ${shown(title)} /F 12 Tf ${lines.map((line) => `0 -24 Td ${shown(line)}`).join(' ')} ET`;
  return [
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Resources << /Font << /F 3 0 R >> >> /Contents ${number + 1} 0 R >>`,
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
  ];
}

/** Returns a PDF of plain Latin text. The first line of each page is its title. */
export function pdf(...pages: string[][]): Blob {
  const FIRST = 4;
  const contents = pages.flatMap((page, index) => pageOf(page, FIRST + 2 * index));
  const kids = pages.map((_, index) => `${FIRST + 2 * index} 0 R`).join(' ');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Kids [${kids}] /Count ${pages.length} >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
    ...contents,
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}`;
  const end = `trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return new Blob([file, table, end]);
}
