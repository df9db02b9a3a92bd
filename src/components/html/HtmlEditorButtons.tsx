import { PluginCommand } from 'suneditor/interfaces';
import { font } from 'suneditor/plugins';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { showDialog } from '@/navigation/RouteGenerator';
import { jpegOf } from '@/platform/jpeg';
import { dataUrl } from '@/platform/pictureFiles';
import { ImageSelection } from '../picking/ImageSelection';
import { HtmlEditorLink } from './HtmlEditorLink';

/** In pixels: wider than any phone shows it. */
const LONGEST_SIDE = 1200;
const QUALITY = 60;

/** A picture that travels inside of the text, and is as small as that asks for. */
async function inText(picture: File): Promise<string> {
  const whole = await createImageBitmap(picture);
  const scale = Math.min(1, LONGEST_SIDE / Math.max(whole.width, whole.height));
  const size = { width: Math.ceil(whole.width * scale), height: Math.ceil(whole.height * scale) };
  const fitting = await createImageBitmap(whole, { resizeWidth: size.width, resizeHeight: size.height });
  return dataUrl(
    new File([await jpegOf(fitting, { x: 0, y: 0, ...size }, QUALITY)], 'picture.jpg', { type: 'image/jpeg' }),
  );
}

/**
 * The editor's own way would leave the caret in front of the picture, and Safari's own would enlarge what stands behind
 * it in a heading. So a letter comes first, and the picture takes its place.
 */
function insertAtCaret(picture: HTMLImageElement): void {
  document.execCommand('insertHTML', false, '.');
  const selection = getSelection()!;
  const letter = selection.getRangeAt(0);
  letter.setStart(letter.endContainer, letter.endOffset - 1);
  letter.deleteContents();
  letter.insertNode(picture);
  const line = picture.parentElement!;
  line.normalize();
  // At the very end of a line the editor mistakes the place: Backspace would take the letter before the picture.
  if (!picture.nextSibling) line.append(document.createElement('br'));
  selection.collapse(line, [...line.childNodes].indexOf(picture) + 1);
}

/** Puts a picture from the camera or the gallery into the text, and those that are pasted. */
export class PictureButton extends PluginCommand {
  static override key = 'picture';

  constructor(kernel: SunEditor.Kernel) {
    super(kernel);
    this.title = label('app_str_editor_picture', 'Picture');
    this.icon = this.$.icons.image;
  }

  override action(): void {
    // The choice takes the focus, and with it the place in the text.
    const place = this.$.selection.getRange().cloneRange();
    new ImageSelection((picture) => {
      this.$.selection.setRange(place);
      void this.#insert(picture);
    }).pickImage();
  }

  onFilePasteAndDrop({ file }: { file: File }): boolean | undefined {
    if (!file.type.startsWith('image/')) return;
    void this.#insert(file);
    return false;
  }

  async #insert(picture: File): Promise<void> {
    try {
      const image = new Image();
      image.src = await inText(picture);
      image.alt = '';
      this.$.frameContext.get('wysiwyg').focus();
      insertAtCaret(image);
      this.$.history.push(false);
    } catch {
      MyApp.showSnackBar(label('app_str_photo_not_opened', 'The picture could not be opened.'));
    }
  }
}

/** Makes the chosen words a link, or changes the one that the caret stands in. */
export class LinkButton extends PluginCommand {
  static override key = 'webLink';

  constructor(kernel: SunEditor.Kernel) {
    super(kernel);
    this.title = label('app_str_editor_link', 'Link');
    this.icon = this.$.icons.link;
  }

  override action(): void {
    const place = this.$.selection.getRange().cloneRange();
    const link = this.#linkAt(place);
    const save = (address: string) => {
      this.$.selection.setRange(place);
      if (link) this.#change(link, address);
      else if (address) this.#add(address, place.collapsed);
      this.$.history.push(false);
    };
    const address = link?.getAttribute('href') ?? '';
    // The closing dialog first gives the focus back, and with it the caret of its own.
    showDialog(<HtmlEditorLink address={address} onSave={(changed) => setTimeout(() => save(changed))} />);
  }

  #linkAt({ startContainer }: Range): HTMLAnchorElement | null {
    const element = startContainer instanceof Element ? startContainer : startContainer.parentElement;
    return element?.closest('a') ?? null;
  }

  #change(link: HTMLAnchorElement, address: string): void {
    if (address) link.setAttribute('href', address);
    else link.replaceWith(...link.childNodes);
  }

  #add(address: string, isCollapsed: boolean): void {
    const link = document.createElement('a');
    link.setAttribute('href', address);
    link.textContent = address;
    if (isCollapsed) this.$.html.insert(`${link.outerHTML}&nbsp;`);
    else this.$.inline.apply(link.cloneNode());
  }
}

/** Names the font only where one was chosen: the app's own is a long list. */
export class FontMenu extends font {
  override active(element: HTMLElement | null, target: HTMLElement): boolean | undefined {
    const isChosen = super.active(element, target) as boolean | undefined;
    if (!element) target.querySelector('.se-txt')!.textContent = this.$.lang.font;
    return isChosen;
  }
}
