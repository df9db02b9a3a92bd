/** Lets the member choose one file with one of these extensions; null when they choose none. */
export function chooseFile(extensions: readonly string[]): Promise<File | null> {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = extensions.map((extension) => `.${extension}`).join(',');
  return new Promise((resolve) => {
    input.addEventListener('change', () => resolve(input.files?.[0] ?? null));
    input.addEventListener('cancel', () => resolve(null));
    input.click();
  });
}

/** A file dialog's own filter can be switched off, so what comes out of it is looked at again. */
export function hasExtension({ name }: File, extensions: readonly string[]): boolean {
  return extensions.includes(name.split('.').at(-1)!.toLowerCase());
}
