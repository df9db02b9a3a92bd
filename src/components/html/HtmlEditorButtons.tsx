import { PluginCommand } from 'suneditor/interfaces';
import { font } from 'suneditor/plugins';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { showDialog } from '@/navigation/RouteGenerator';
import { jpegOf } from '@/platform/jpeg';
import { dataUrl } from '@/platform/pictureFiles';
import { ImageSelection } from '../picking/ImageSelection';
import { HtmlEditorLink } from './HtmlEditorLink';

/** Pixels at the longer side of a picture: more than any phone shows. */
const LONGEST_SIDE = 1200;
const QUALITY = 60;

/** Makes a picture small, and returns it as a `data:` address, since it is sent within the text. */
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
 * Puts a picture where the caret is: types a letter first, and replaces that. The editor's own way would leave the
 * caret in front of the picture. Safari's would enlarge the words behind it in a heading.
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
  // If the picture ended the line, Backspace would delete the letter before it instead.
  if (!picture.nextSibling) line.append(document.createElement('br'));
  selection.collapse(line, [...line.childNodes].indexOf(picture) + 1);
}

/** The editor's button for a picture from the camera or the gallery. It also inserts pasted pictures. */
export class PictureButton extends PluginCommand {
  static override key = 'picture';

  constructor(kernel: SunEditor.Kernel) {
    super(kernel);
    this.title = label('app_str_editor_picture', 'Picture');
    this.icon = this.$.icons.image;
  }

  override action(): void {
    // Choosing a picture takes the focus, and the caret would lose its place.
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

/** The editor's button for links. It makes the selected words a link, or changes the link at the caret. */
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
    // `setTimeout`, since the closing dialog first gives the focus back, which moves the caret.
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

/** The editor's menu of fonts. It names the font only if one was chosen: the app's own is a long list of names. */
export class FontMenu extends font {
  override active(element: HTMLElement | null, target: HTMLElement): boolean | undefined {
    const isChosen = super.active(element, target) as boolean | undefined;
    if (!element) target.querySelector('.se-txt')!.textContent = this.$.lang.font;
    return isChosen;
  }
}
