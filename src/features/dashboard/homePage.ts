import { ask } from '@/api/ask';
import {
  breakingNewsList,
  getInstructions,
  type HomePage,
  homepage,
  type InstructionData,
  instructionData,
} from '@/api/home';
import type { NewsArticle } from '@/api/news';
import { forThisMember, memberValue } from '@/core/memberValue';
import { Pref } from '@/core/Pref';
import { parse } from '@/core/record';
import { checkUserVerification } from './verification';

/** The home page's reply, for the home panel and the cards; null until it has come. */
export const homeScreenPageData = memberValue<HomePage | null>(null);
/** Why the home page's reply didn't come; null once it has. */
export const homePageFailure = memberValue<unknown>(null);
/** The headlines; undefined until the device or the back end has said whether there are any. */
export const breakingNewsNotifier = memberValue<NewsArticle[] | undefined>(undefined);
/** The instruction of the club's office, shown in a banner: null for none, undefined until that is known. */
export const instructionDataNotifier = memberValue<InstructionData | null | undefined>(undefined);

/** Loads the home page. Until the reply has come, the last known news show. */
export async function loadHomePage(): Promise<void> {
  const stored = parse(await Pref.getString(Pref.breakingNewsList), breakingNewsList);
  if (stored) breakingNewsNotifier.set(stored);
  const outcome = await forThisMember(ask(homepage).catch((failure: unknown) => ({ failure })));
  if ('failure' in outcome) {
    breakingNewsNotifier.set(breakingNewsNotifier.value ?? []);
    return homePageFailure.set(outcome.failure);
  }
  homePageFailure.set(null);
  homeScreenPageData.set(outcome.data);
  breakingNewsNotifier.set(outcome.data.breakingNews);
  await Pref.setString(Pref.breakingNewsList, JSON.stringify(outcome.data.breakingNews));
}

/** Loads all that Home shows beside the posts. */
export const renewHomePage = (): Promise<unknown> =>
  Promise.all([loadHomePage(), loadInstructionData(), checkUserVerification()]);

/**
 * Loads the office's instruction. The last known one shows at once, so that the posts below don't move if it still
 * holds.
 */
export async function loadInstructionData(): Promise<void> {
  const stored = await Pref.getString(Pref.instructionData);
  if (stored !== '') instructionDataNotifier.set(parse(stored, instructionData));
  const reply = await forThisMember(ask(getInstructions).catch(() => null));
  if (!reply) return instructionDataNotifier.set(instructionDataNotifier.value ?? null);
  instructionDataNotifier.set(reply.data);
  await Pref.setString(Pref.instructionData, JSON.stringify(reply.data));
}
