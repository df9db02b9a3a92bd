/** Returns a text that is safe to put into HTML and SVG. */
export const escaped = (source: string): string =>
  source.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

export const html = (body: string, language = 'en'): Response =>
  new Response(
    `<!doctype html><html lang="${language}"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
    <style>body{font:16px/1.5 system-ui;max-width:640px;margin:24px auto;padding:0 16px}button{font:inherit;padding:8px 16px}</style>
    ${body}`,
    { headers: { 'content-type': 'text/html; charset=utf-8' } },
  );
