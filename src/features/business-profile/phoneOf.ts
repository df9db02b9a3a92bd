import type { BusinessDataList } from '@/api/businesses';
import { openOrTell } from '@/core/openOrTell';
import { textOf } from '@/core/record';
import { callNumber } from '@/platform/phoneNumbers';

/** The number under which a business can be called: its mobile, else its telephone. Null without either. */
export function phoneOf({ country_code, mobile, phone }: BusinessDataList) {
  const number = textOf(mobile) || textOf(phone);
  if (number.trim() === '') return null;
  const code = number.includes('+') ? '' : textOf(country_code);
  return {
    text: [code, number].filter(Boolean).join(textOf(mobile) ? ' ' : ' - '),
    call: () => openOrTell(callNumber(code, number)),
  };
}
