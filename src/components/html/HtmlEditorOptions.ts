import english from 'suneditor/langs/en';
import {
  align,
  backgroundColor,
  blockStyle,
  fontColor,
  fontSize,
  list_bulleted,
  list_numbered,
} from 'suneditor/plugins';
import { label } from '@/core/LanguageLabels';
import { FontMenu, LinkButton, PictureButton } from './HtmlEditorButtons';

/** The texts of the editor's buttons and menus. */
const texts = () => ({
  ...english,
  formats: label('app_str_editor_formats', 'Style'),
  tag_p: label('app_str_editor_paragraph', 'Paragraph'),
  tag_blockquote: label('app_str_editor_quote', 'Quote'),
  // The editor adds the number, as in "Heading 1".
  tag_h: `${label('app_str_editor_heading', 'Heading')} `,
  font: label('app_str_editor_font', 'Font'),
  default: label('app_str_editor_default', 'Default'),
  fontSize: label('app_str_editor_size', 'Size'),
  bold: label('app_str_editor_bold', 'Bold'),
  italic: label('app_str_editor_italic', 'Italic'),
  underline: label('app_str_editor_underline', 'Underline'),
  strike: label('app_str_editor_strike', 'Strike through'),
  superscript: label('app_str_editor_superscript', 'Superscript'),
  subscript: label('app_str_editor_subscript', 'Subscript'),
  fontColor: label('app_str_editor_text_colour', 'Text colour'),
  backgroundColor: label('app_str_editor_highlight', 'Highlight colour'),
  remove: label('app_str_remove', 'Remove'),
  bulletedList: label('app_str_editor_bullets', 'Bulleted list'),
  numberedList: label('app_str_editor_numbers', 'Numbered list'),
  align: label('app_str_editor_align', 'Align'),
  alignLeft: label('app_str_editor_align_left', 'Left'),
  alignCenter: label('app_str_editor_align_centre', 'Centre'),
  alignRight: label('app_str_editor_align_right', 'Right'),
  alignJustify: label('app_str_editor_align_justify', 'Justify'),
  indent: label('app_str_editor_indent', 'Increase indent'),
  outdent: label('app_str_editor_outdent', 'Decrease indent'),
});

/** The buttons of the editor, and the HTML that it lets through. */
export const editorOptions = () => ({
  lang: texts(),
  plugins: [
    blockStyle,
    FontMenu,
    fontSize,
    fontColor,
    backgroundColor,
    list_bulleted,
    list_numbered,
    align,
    LinkButton,
    PictureButton,
  ],
  // Headings below `h3` all look alike.
  blockStyle: { items: ['p', 'blockquote', 'h1', 'h2', 'h3'] },
  buttonList: [
    ['blockStyle'],
    ['font', 'fontSize'],
    ['bold', 'italic', 'underline', 'strike', 'superscript', 'subscript'],
    ['fontColor', 'backgroundColor'],
    ['list_bulleted', 'list_numbered'],
    ['align', 'indent', 'outdent'],
    [LinkButton.key, PictureButton.key],
  ],
  // Takes out whatever could run. Texts from elsewhere keep their tables, classes and styles.
  strictMode: {
    tagFilter: true,
    attrFilter: true,
    formatFilter: false,
    classFilter: false,
    textStyleTagFilter: false,
    styleFilter: false,
  },
  attributeWhitelist: {
    '*': 'style|class|width|height|border|align|valign|colspan|rowspan|bgcolor|cellpadding|cellspacing|color|size|face',
  },
  statusbar: false,
  // The Tab key leads to the next field instead.
  tabDisable: true,
});
