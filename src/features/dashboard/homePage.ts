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

/** The home page's reply, for the home panel and the cards; null until it has come. */
export const homeScreenPageData = memberValue<HomePage | null>(null);
/** Why it didn't come; null once it has. */
export const homePageFailure = memberValue<unknown>(null);
/** The headlines; undefined until the device or the back end has said whether there are any. */
export const breakingNewsNotifier = memberValue<NewsArticle[] | undefined>(undefined);
/** What the club's office points at: null when it points at nothing, undefined until it has said so. */
export const instructionDataNotifier = memberValue<InstructionData | null | undefined>(undefined);

/** Asks for what the home screens show. Until the reply has come, they show the last known news. */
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

/** Renews all that Home shows beside the posts. */
export const renewHomePage = (): Promise<unknown> => Promise.all([loadHomePage(), loadInstructionData()]);

/** Shows the last known at once, so that the posts below it stay where they are when the reply says the same. */
export async function loadInstructionData(): Promise<void> {
  const stored = await Pref.getString(Pref.instructionData);
  if (stored !== '') instructionDataNotifier.set(parse(stored, instructionData));
  const reply = await forThisMember(ask(getInstructions).catch(() => null));
  if (!reply) return instructionDataNotifier.set(instructionDataNotifier.value ?? null);
  instructionDataNotifier.set(reply.data);
  await Pref.setString(Pref.instructionData, JSON.stringify(reply.data));
}
