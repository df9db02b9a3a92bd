/*
 * Writes each label set as JSON under its own preference, then applies the labels.
 */
import type { LanguageLabelsReply } from '../../api/start';
import { globals } from '../../core/globals';
import { LanguageLabels } from '../../core/LanguageLabels';
import { Pref } from '../../core/Pref';

/** Keeps the downloaded label sets and puts the current language's in force. */
export async function storeLabels({ data }: LanguageLabelsReply): Promise<void> {
  // A reply without data leaves the sets stored earlier as they are.
  if (!data) return;
  await Pref.setString(Pref.languageLabelEnglish, JSON.stringify(data.en));
  await Pref.setString(Pref.languageLabelHindi, JSON.stringify(data.hi));
  await Pref.setString(Pref.languageLabelMerulandi, JSON.stringify(data.zv));
  // Application '1' gets no Gujarati set.
  if (globals.application_id !== '1') await Pref.setString(Pref.languageLabelGujarati, JSON.stringify(data.gu));
  // Comes last, when the new sets are already written.
  await LanguageLabels.setGlobalLanguageLabels();
}
