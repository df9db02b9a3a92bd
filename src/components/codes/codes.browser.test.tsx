import type { ReactNode } from 'react';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { codeDetector } from '@/platform/codeScanner';
import { capture } from './capture';
import { QrCode } from './QrCode';

async function captured(view: ReactNode, style = {}): Promise<ImageBitmap> {
  const { container } = await render(<div style={{ width: 100, height: 50, ...style }}>{view}</div>);
  return createImageBitmap(await capture(container.firstElementChild as HTMLElement));
}

/** Red, green and blue at a place, counted in the page's pixels. */
function colourAt(picture: ImageBitmap, x: number, y: number): number[] {
  const context = new OffscreenCanvas(1, 1).getContext('2d')!;
  context.drawImage(picture, -x * 3, -y * 3);
  return [...context.getImageData(0, 0, 1, 1).data];
}

test.each(['{"event_id":"12","user_id":"345"}', 'https://example.com/business/चाय?business_id=4'])(
  'the code for %s is read back from a picture of it',
  async (text) => {
    const picture = await captured(<QrCode text={text} name="Code" width={90} />, { height: 90 });
    const codes = await (await codeDetector()).detect(picture);
    expect(codes.map(({ rawValue }) => rawValue)).toEqual([text]);
  },
);

test('a picture has a fixed scale and a white ground, stands upright, and lacks what is left out', async () => {
  const box = { position: 'absolute', top: 0, width: 20, height: 20, background: 'red' } as const;
  const view = (
    <>
      <i style={box} />
      <i style={{ ...box, left: 60 }} data-not-captured />
    </>
  );
  const picture = await captured(view, { position: 'relative', transform: 'rotate(90deg)' });
  expect([picture.width, picture.height]).toEqual([300, 150]);
  expect(colourAt(picture, 10, 10)).toEqual([255, 0, 0, 255]);
  expect(colourAt(picture, 70, 10)).toEqual([255, 255, 255, 255]);
});

test('a text that is too long ends with "…" in the picture, too, and what follows stays in its place', async () => {
  const clamp = {
    display: '-webkit-box',
    WebkitBoxOrient: 'vertical',
    WebkitLineClamp: 1,
    overflow: 'hidden',
  } as const;
  const block = (background: string) => <p style={{ width: 20, height: 10, margin: 0, background }} />;
  const drawn = async (text: string) => {
    const picture = await captured(
      <div>
        <p style={{ ...clamp, width: 60, margin: 0, font: '20px/1 monospace' }}>{text}</p>
        <div>
          {block('red')}
          {block('blue')}
        </div>
      </div>,
    );
    expect(colourAt(picture, 10, 35)).toEqual([0, 0, 255, 255]);
    const context = new OffscreenCanvas(picture.width, picture.height).getContext('2d')!;
    context.drawImage(picture, 0, 0);
    return context.getImageData(0, 0, picture.width, picture.height).data.join();
  };
  expect((await drawn('one two')) === (await drawn('one'))).toBe(false);
});

test.each([
  ['picture', <img key="" src="/files/nothing.svg" alt="" />],
  ['ground', <div key="" style={{ height: 20, background: 'url(/files/nothing.svg)' }} />],
])('nothing is made of a view whose %s is missing', async (_, view) => {
  await expect(captured(view)).rejects.toThrow('A picture is missing');
});

test('nothing is made of a view whose typeface can’t be had: its words would not fit', async () => {
  const view = (
    <p style={{ fontFamily: 'Elsewhere' }}>
      <style>{'@font-face { font-family: Elsewhere; src: url(http://localhost:1/elsewhere.woff2) }'}</style>
      Words
    </p>
  );
  await expect(captured(view)).rejects.toThrow('No connection');
});
