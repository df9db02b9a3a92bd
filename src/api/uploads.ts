import { Observable } from '@/core/observable';

interface Upload {
  /** Bytes of all that is being sent. */
  size: number;
  /** The share of these bytes that has been sent, from 0 to 1; null if that is unknown. */
  sent: number | null;
}

/** The form with files that is being sent while the member waits, if any. */
export const uploading = new Observable<Upload | null>(null);

/**
 * Sends a form with files as `fetch` does, and tells in `uploading` how much has been sent: only `XMLHttpRequest` knows
 * that. If something has replaced the browser's `fetch`, as a phone's own HTTP does, the form is sent by that.
 */
export async function sendForm(url: string, request: RequestInit, size: number): Promise<Response> {
  uploading.set({ size, sent: null });
  try {
    return await (String(fetch).includes('[native code]') ? sendFollowed(url, request, size) : fetch(url, request));
  } finally {
    uploading.set(null);
  }
}

function sendFollowed(url: string, { method, headers, body, signal }: RequestInit, size: number): Promise<Response> {
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open(method!, url);
    request.responseType = 'arraybuffer';
    new Headers(headers).forEach((value, name) => {
      request.setRequestHeader(name, value);
    });
    request.upload.onprogress = ({ loaded, total }) => {
      // The member may have given up waiting for this.
      if (uploading.value) uploading.set({ size, sent: loaded / total });
    };
    // All is sent: from here on, the member waits for the back end.
    request.upload.onload = () => uploading.set(null);
    request.onload = () => resolve(responseOf(request));
    request.onerror = () => reject(new TypeError('Failed to send'));
    request.onabort = () => reject(signal?.reason);
    signal?.addEventListener('abort', () => request.abort());
    if (signal?.aborted) reject(signal.reason);
    else request.send(body as FormData);
  });
}

function responseOf(request: XMLHttpRequest): Response {
  const lines = request.getAllResponseHeaders().trim().split('\r\n').filter(Boolean);
  const headers = lines.map((line) => [line.slice(0, line.indexOf(':')), line.slice(line.indexOf(':') + 1).trim()]);
  const body: ArrayBuffer = request.response;
  // Some statuses allow no body, not even an empty one.
  return new Response(body.byteLength > 0 ? body : null, { status: request.status, headers: headers as HeadersInit });
}
