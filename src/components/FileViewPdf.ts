import { getDocument, PDFWorker } from 'pdfjs-dist/legacy/build/pdf.mjs';
import Worker from 'pdfjs-dist/legacy/build/pdf.worker.min.mjs?worker';
import dingbats from 'pdfjs-dist/standard_fonts/FoxitDingbats.pfb?url';
import symbols from 'pdfjs-dist/standard_fonts/FoxitSymbol.pfb?url';
import jbig2 from 'pdfjs-dist/wasm/jbig2.wasm?url';
import openjpeg from 'pdfjs-dist/wasm/openjpeg.wasm?url';
import { RequestFailed } from '@/api/transport';

/** What some documents need beside the reader itself: scans their decoders, lists the fonts of their bullets. */
const EXTRAS: Record<string, string> = {
  'jbig2.wasm': jbig2,
  'openjpeg.wasm': openjpeg,
  'FoxitSymbol.pfb': symbols,
  'FoxitDingbats.pfb': dingbats,
};

class Extras {
  async fetch({ filename }: { filename: string }): Promise<Uint8Array> {
    const address = EXTRAS[filename];
    if (!address) throw new Error(`${filename} isn't part of the app`);
    return new Uint8Array(await (await fetch(address)).arrayBuffer());
  }
}

export interface Pdf {
  pages: number;
  /** Width by height of the first page. */
  ratio: number;
  /** Draws a page, counted from 1, so many pixels wide. Fails when it is given up. */
  draw: (page: number, width: number, signal?: AbortSignal) => Promise<HTMLCanvasElement>;
  close: () => void;
}

/** Fails for a damaged file, and for one with a password. */
export async function openPdf(file: Blob): Promise<Pdf> {
  const data = new Uint8Array(await file.arrayBuffer());
  const port = new Worker();
  // The library would wait for ever.
  const missing = new Promise<never>((_, fail) => {
    port.onerror = (cause) => fail(new RequestFailed('network', { cause }));
  });
  const worker = PDFWorker.create({ port });
  const close = () => {
    worker.destroy();
    port.terminate();
  };
  try {
    const reading = getDocument({ data, worker, BinaryDataFactory: Extras }).promise;
    const document = await Promise.race([reading, missing]);
    const { width, height } = (await document.getPage(1)).getViewport({ scale: 1 });
    return {
      pages: document.numPages,
      ratio: width / height,
      async draw(number, wanted, signal) {
        const page = await document.getPage(number);
        signal?.throwIfAborted();
        const viewport = page.getViewport({ scale: wanted / page.getViewport({ scale: 1 }).width });
        const canvas = window.document.createElement('canvas');
        Object.assign(canvas, { width: Math.floor(viewport.width), height: Math.floor(viewport.height) });
        const task = page.render({ canvas, viewport });
        signal?.addEventListener('abort', () => task.cancel());
        await task.promise;
        return canvas;
      },
      close,
    };
  } catch (error) {
    close();
    throw error;
  }
}
