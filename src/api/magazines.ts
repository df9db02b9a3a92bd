import { fixed, keys, number } from './keys';
import { post } from './operation';

export const magazineList = post('magazineList', keys({ page: number, limit: fixed(10) }));
export const magazineDetail = post('magazineDetail', keys('magazine_id'));
