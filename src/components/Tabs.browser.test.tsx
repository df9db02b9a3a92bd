import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { PageStack } from '@/navigation/PageStack';
import { showStack } from '@/testing/showStack';
import { Screen } from './Screen';
import { Tabs } from './Tabs';

const tabs = (heights: number[]) =>
  heights.map((height, index) => ({
    id: String(index),
    title: `Tab ${index}`,
    content: (
      <>
        <input aria-label={`Text ${index}`} />
        <div style={{ height }} />
      </>
    ),
  }));

test('tabs that share a scroller keep their place, and leave what stands above them where it is', async () => {
  const stack = new PageStack();
  stack.reset(
    <Screen name="Page">
      <div style={{ height: 200 }} />
      <Tabs inScroller label="Parts" tabs={tabs([3000, 10, 3000])} />
    </Screen>,
  );
  const screen = await showStack(stack);
  const main = screen.container.querySelector('main')!;
  const tab = (index: number) => screen.getByRole('tab', { name: `Tab ${index}` });
  expect(tab(0).element().ariaControlsElements).toEqual([screen.getByRole('tabpanel', { name: 'Tab 0' }).element()]);

  main.scrollTop = 120;
  await tab(1).click();
  expect(main.scrollTop).toBe(120);
  await tab(0).click();
  main.scrollTop = 900;
  await tab(1).click();
  // The short tab begins below the bar, which stays at the top.
  expect(main.scrollTop).toBe(200);
  await tab(0).click();
  expect(main.scrollTop).toBe(900);
});

test('a finger drawn sideways leads to the next tab, unless it moves something there', async () => {
  const stack = new PageStack();
  const row = (
    <div style={{ overflowX: 'auto' }}>
      <p style={{ width: 3000 }}>Long row</p>
    </div>
  );
  const contents = [<p key="0">First</p>, row, <p key="2">Last</p>];
  stack.reset(
    <Screen name="Page" fills>
      <Tabs label="Parts" tabs={contents.map((content, id) => ({ id: `${id}`, title: `Tab ${id}`, content }))} />
    </Screen>,
  );
  const screen = await showStack(stack);
  const shown = (index: number) =>
    expect.element(screen.getByRole('tab', { selected: true })).toHaveTextContent(`Tab ${index}`);
  function draw(text: string, aside: number, down = 0): void {
    const target = screen.getByText(text).element();
    const at = (clientX: number, clientY: number) => [new Touch({ identifier: 1, target, clientX, clientY })];
    target.dispatchEvent(new TouchEvent('touchstart', { bubbles: true, touches: at(200, 200) }));
    target.dispatchEvent(new TouchEvent('touchend', { bubbles: true, changedTouches: at(200 + aside, 200 + down) }));
  }
  draw('First', -100, 90);
  draw('First', 100);
  await shown(0);
  draw('First', -100);
  await shown(1);
  draw('Long row', -100);
  await shown(1);
  await screen.getByRole('tab', { name: 'Tab 2' }).click();
  draw('Last', 100);
  await shown(1);
});

test('arrow keys choose a tab; each is drawn once it is opened, and stays as it was left', async () => {
  const stack = new PageStack();
  const onSelect = vi.fn();
  stack.reset(
    <Screen title="Page" fills>
      <Tabs label="Parts" tabs={tabs([10, 10, 10])} onSelect={onSelect} />
    </Screen>,
  );
  const screen = await showStack(stack);
  await screen.getByLabelText('Text 0').fill('half written');
  await screen.getByRole('tab', { name: 'Tab 0' }).click();
  await userEvent.keyboard('{ArrowLeft}');
  await expect.element(screen.getByRole('tab', { name: 'Tab 2' })).toHaveFocus();
  expect(onSelect).toHaveBeenLastCalledWith('2');
  expect(screen.container.querySelector('[aria-label="Text 1"]')).toBeNull();
  await userEvent.keyboard('{Home}');
  await expect.element(screen.getByLabelText('Text 0')).toHaveValue('half written');
});
