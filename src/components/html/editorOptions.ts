/*
 * Builds options for SunEditor from the library's own plugins, including those for fonts, links
 * and pictures. `HtmlEditorOptions` exports a function of the same name, so the import path
 * decides which set an editor gets.
 */
import { plugins } from 'suneditor';

/**
 * A button from a plugin needs both its entry in `plugins` and its name in `buttonList`.
 */
export const editorOptions = () => ({
  plugins: [
    plugins.blockStyle,
    plugins.font,
    plugins.fontSize,
    plugins.fontColor,
    plugins.backgroundColor,
    plugins.list_bulleted,
    plugins.list_numbered,
    plugins.align,
    plugins.link,
    plugins.image,
  ],
  buttonList: [
    ['blockStyle'],
    ['font', 'fontSize'],
    ['bold', 'italic', 'underline', 'strike', 'superscript', 'subscript'],
    ['fontColor', 'backgroundColor'],
    ['list_bulleted', 'list_numbered'],
    ['align', 'indent', 'outdent'],
    ['link', 'image'],
  ],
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
});
