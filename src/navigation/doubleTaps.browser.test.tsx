import { type CSSProperties, type ReactNode, useState } from 'react';
import { beforeEach, expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { DOUBLE_TAP } from '@/platform/openOnce';
import { showStack } from '@/testing/showStack';
import { tapTwice } from '@/testing/tapTwice';
import { useClose } from './hooks';
import { PageStack } from './PageStack';

const stack = new PageStack();
let pressed: string[];
beforeEach(() => {
  pressed = [];
});

interface ButtonProps {
  text: string;
  onClick?: () => void;
  isOn?: boolean;
  style?: CSSProperties;
}
const Button = ({ text, onClick, isOn, style }: ButtonProps) => (
  <button
    type="button"
    data-autofocus
    aria-pressed={isOn}
    style={{ display: 'block', height: 48, ...style }}
    onClick={() => {
      pressed.push(text);
      onClick?.();
    }}
  >
    {text}
  </button>
);
const filling = { position: 'absolute', inset: 0, height: 'auto' } as const;

function Join() {
  const [isJoined, setJoined] = useState(false);
  return <Button text={isJoined ? 'Leave' : 'Join'} onClick={() => setJoined(!isJoined)} />;
}

/** A button whose request takes a moment, and then puts another button in its place. */
function LateJoin() {
  const [isJoined, setJoined] = useState(false);
  const join = () => setTimeout(() => setJoined(true), 100);
  return isJoined ? <Button key="joined" text="Leave" /> : <Button text="Join" onClick={join} />;
}

/**
 * Rows with buttons that remove them. With `byPlace`, all buttons read the same, and rows move into the elements of
 * others.
 */
function Rows({ byPlace = false, asks = false }) {
  const [names, setNames] = useState(['Ann', 'Bea', 'Cem']);
  const rows = names.map((name, place) => {
    const remove = () => setNames(names.filter((one) => one !== name));
    const ask = () => stack.open('dialog', <Question onYes={remove} />);
    return (
      <li key={byPlace ? place : name}>
        <Button text={byPlace ? 'Remove' : name} onClick={asks ? ask : remove} />
      </li>
    );
  });
  return <ul>{rows}</ul>;
}

function Question({ onYes }: { onYes: () => void }) {
  const close = useClose();
  const agree = () => {
    close();
    onYes();
  };
  return <Button text="Yes" onClick={agree} style={{ position: 'absolute', top: 0, left: 0 }} />;
}

/** A card with a button that fills it, and another one on top of that. */
const Card = () => (
  <div style={{ position: 'relative' }}>
    <Button text="Open" style={filling} />
    <div style={{ position: 'relative', pointerEvents: 'auto' }}>
      <Join />
    </div>
  </div>
);

/** With `busy`, the first tap keeps the page busy for so many milliseconds, and the second one is handled late. */
function Drawer({ busy = 0 }) {
  const [isOpen, setOpen] = useState(false);
  const open = () => {
    setOpen(true);
    const end = performance.now() + busy;
    while (performance.now() < end);
  };
  return (
    <div style={{ translate: isOpen ? '0 -48px' : '0', transition: 'translate 50ms', paddingTop: 48 }}>
      <Button text="Show" onClick={open} />
      <Button text="Shown" />
    </div>
  );
}

const Opener = () => <Button text="Open" onClick={() => stack.open('page', <Button text="Opened" />)} />;

function Back() {
  const close = useClose();
  return <Button text="Back" onClick={close} />;
}

function Like() {
  const [isLiked, setLiked] = useState(false);
  return <Button text={isLiked ? '8 likes' : '7 likes'} isOn={isLiked} onClick={() => setLiked(!isLiked)} />;
}

function Count() {
  const [count, setCount] = useState(1);
  return (
    <>
      <p>{count}</p>
      <Button text="More" onClick={() => setCount(count + 1)} />
    </>
  );
}

async function show(page: ReactNode) {
  stack.reset(page);
  const screen = await showStack(stack);
  return { screen, button: (name: string) => screen.getByRole('button', { name, exact: true }).first() };
}

test.each<[what: string, page: () => ReactNode, tapped: string]>([
  ['a button that reads differently now', () => <Join />, 'Join'],
  ['what stands in its place', () => <LateJoin />, 'Join'],
  ['the card below it', () => <Card />, 'Join'],
  ['the row that has moved up', () => <Rows />, 'Ann'],
  ['the row that has moved up in a list without ids', () => <Rows byPlace />, 'Remove'],
  ['what has moved in under the finger', () => <Drawer />, 'Show'],
  ['what has moved in while the phone was busy', () => <Drawer busy={DOUBLE_TAP} />, 'Show'],
  ['the page that it has opened', () => <Opener />, 'Open'],
])('the second tap of a double tap does not reach %s', async (_, page, tapped) => {
  for (const gap of [150, 400]) {
    pressed = [];
    const { screen, button } = await show(page());
    await tapTwice(button(tapped).element(), gap);
    expect(pressed).toEqual([tapped]);
    await screen.unmount();
  }
});

test('nor a row that has moved up after a question was answered', async () => {
  const { button } = await show(<Rows asks />);
  await button('Ann').click();
  await expect.element(button('Yes')).toBeVisible();
  await new Promise((resolve) => setTimeout(resolve, DOUBLE_TAP));
  await tapTwice(button('Yes').element(), 400);
  expect(pressed).toEqual(['Ann', 'Yes']);
});

test.each<[what: string, page: () => ReactNode, all: string[]]>([
  ['a like and its undoing', () => <Like />, ['7 likes', '8 likes']],
  ['plus and minus', () => <Count />, ['More', 'More']],
])('what one taps quickly on purpose stays quick: %s', async (_, page, all) => {
  const { button } = await show(page());
  await tapTwice(button(all[0]!).element(), 60);
  expect(pressed).toEqual(all);
});

test('what one taps quickly on purpose stays quick: the way back from page after page', async () => {
  const { screen } = await show(<p>First</p>);
  for (let page = 0; page < 2; page += 1) stack.open('page', <Back />);
  const back = screen.getByRole('button').last();
  await back.hover();
  await tapTwice(back.element(), 400);
  expect(stack.present).toHaveLength(1);
});

test('half a second later the button is meant', async () => {
  const { button } = await show(<Join />);
  await tapTwice(button('Join').element(), DOUBLE_TAP);
  expect(pressed).toEqual(['Join', 'Leave']);
});

test('a key that is held down, or pressed twice, answers no question that it has opened', async () => {
  const { button } = await show(<Rows asks />);
  button('Ann').element().focus();
  await userEvent.keyboard('{Enter>5/}');
  await expect.element(button('Yes')).toHaveFocus();
  await userEvent.keyboard('{Enter}');
  expect(pressed).toEqual(['Ann']);
  await new Promise((resolve) => setTimeout(resolve, DOUBLE_TAP));
  await userEvent.keyboard('{Enter}');
  expect(pressed).toEqual(['Ann', 'Yes']);
});

test('an impatient tap reaches nobody who has moved up since the first one was let in', async () => {
  function Requests() {
    const [names, setNames] = useState(['Ann', 'Bea', 'Cem']);
    const letIn = (name: string) => setTimeout(() => setNames((all) => all.filter((one) => one !== name)), 100);
    return (
      <ul>
        {names.map((name) => (
          <li key={name}>
            <article>
              <Button text={name} onClick={() => letIn(name)} />
            </article>
          </li>
        ))}
      </ul>
    );
  }
  stack.reset(<Requests />);
  const screen = await showStack(stack);
  const first = () => screen.container.querySelector<HTMLElement>('li button')!;
  first().click();
  await expect.poll(() => first().textContent).toBe('Bea');
  first().click();
  expect(pressed).toEqual(['Ann']);
  await new Promise((resolve) => setTimeout(resolve, 800));
  first().click();
  expect(pressed).toEqual(['Ann', 'Bea']);
});
