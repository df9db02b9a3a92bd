import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { CustomShimmer } from '@/components/placeholders/CustomShimmer';
import { pauses } from '@/core/pauses';
import { spoken } from '@/core/spoken';
import { rootStack } from '@/navigation/PageStack';
import { Root } from './Root';

test('“Loading” is said once for all that is on its way, and not for what is there in a moment', async () => {
  const said: string[] = [];
  spoken.subscribe(({ text }) => text && said.push(text));
  const parts = ['Top', 'Rows'].map((part) => <CustomShimmer key={part}>{part}</CustomShimmer>);
  await render(<Root />);
  pauses.loading = 100;
  rootStack.reset(parts);
  await expect.element(page.getByRole('status').getByText('Loading')).toBeInTheDocument();
  rootStack.reset('Here');
  rootStack.reset(parts);
  rootStack.reset('Here');
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(said).toEqual(['Loading']);
});
