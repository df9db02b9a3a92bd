/*
 * Describes two operations that only read, a page of magazines and a single one by its id, with
 * one record for both replies.
 */
import { type Read, record, rows, texts } from '@/core/record';
import { fixed, keys, number } from './keys';
import { mayEndRefused, read, replyWith } from './operation';

/** `front_full_url` is the cover, `back_full_url` the magazine itself. */
const magazineListData = record(texts('id', 'doc_name', 'created_at', 'front_full_url', 'back_full_url'));
export type MagazineListData = Read<typeof magazineListData>;

export const MAGAZINES_AT_ONCE = 10;

/**
 * The empty list after the last page comes as a refusal, and counts here as a success.
 */
export const magazineList = read('magazineList', keys({ page: number, limit: fixed(MAGAZINES_AT_ONCE) }), {
  reply: mayEndRefused(replyWith(rows(magazineListData))),
});
export const magazineDetail = read('magazineDetail', keys('magazine_id'), { reply: replyWith(magazineListData) });
