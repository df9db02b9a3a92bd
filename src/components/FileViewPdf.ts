import { getDocument, PDFWorker } from 'pdfjs-dist/legacy/build/pdf.mjs';
import Worker from 'pdfjs-dist/legacy/build/pdf.worker.min.mjs?worker';
import dingbats from 'pdfjs-dist/standard_fonts/FoxitDingbats.pfb?url';
import symbols from 'pdfjs-dist/standard_fonts/FoxitSymbol.pfb?url';
import jbig2 from 'pdfjs-dist/wasm/jbig2.wasm?url';
import openjpeg from 'pdfjs-dist/wasm/openjpeg.wasm?url';
import { RequestFailed } from '@/api/transport';

/** Files that the reader needs for some documents: decoders for scans, and fonts for the bullets of lists. */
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
  /** The width of the first page divided by its height. */
  ratio: number;
  /** Draws a page, counted from 1, in this width in pixels. Fails if `signal` stops it. */
  draw: (page: number, width: number, signal?: AbortSignal) => Promise<HTMLCanvasElement>;
  close: () => void;
}

/** Opens a PDF. Fails if the file is damaged or has a password. */
export async function openPdf(file: Blob): Promise<Pdf> {
  const data = new Uint8Array(await file.arrayBuffer());
  const port = new Worker();
  // If the worker can't be loaded, the library would wait for ever.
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
