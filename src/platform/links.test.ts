import { expect, test } from 'vitest';
import { mayOpen } from './links';

test.each([
  'https://example.com/a?b=50%',
  'HTTP://example.com',
  ' https://example.com',
  'mailto:asha@example.com',
  'tel:+919876543210',
  'tel:+917912345678,,4711#',
  'upi://pay?pa=club@bank',
  'market://details?id=club.app',
  'itms-apps://itunes.apple.com/app/id1',
  'geo:23.03,72.58?q=23.03,72.58',
  'google.navigation:q=23.03,72.58',
])('the system gets %s', (address) => expect(mayOpen(address)).toBe(true));

test.each([
  'javascript:alert(1)',
  ' JaVaScript:alert(1)',
  'java\nscript:alert(1)',
  'javascript://example.com/%0aalert(1)',
  'data:text/html,<script>alert(1)</script>',
  'blob:https://example.com/1',
  'file:///data/data/club.app/databases/cache.db',
  'content://contacts/people',
  'intent://scan/#Intent;scheme=zxing;end',
  'market://search?q=club',
  'tel:*401*9876543210%23',
  'tel:%20%2321%23',
  'https:',
  'example.com',
  '/terms-conditions',
  '',
])('nothing opens %j', (address) => expect(mayOpen(address)).toBe(false));
