import { existsSync, readdirSync, readFileSync } from 'node:fs';
import type { Page } from 'playwright-core';

const BRIDGE = 'node_modules/@capacitor/android/capacitor/src/main/assets/native-bridge.js';

type Options = Record<string, unknown>;
/**
 * Results of the plugins' methods, by "Plugin.method". Without an entry, a method returns nothing. If the entry throws,
 * it fails.
 */
export type Answers = Record<string, (options: never) => unknown>;

/**
 * Returns the names of the plugins and their methods, as a phone gives them to the app. They are read from the Android
 * code.
 */
function pluginHeaders() {
  const { dependencies } = JSON.parse(readFileSync('package.json', 'utf8')) as { dependencies: object };
  const folders = Object.keys(dependencies).map((name) => `node_modules/${name}/android/src/main`);
  const sources = folders.filter(existsSync).flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter((file) => /\.(java|kt)$/.test(file))
      .map((file) => readFileSync(`${folder}/${file}`, 'utf8')),
  );
  const inherited = ['addListener', 'removeListener', 'removeAllListeners'].map((name) => ({ name, rtype: 'none' }));
  const permissions = ['checkPermissions', 'requestPermissions'].map((name) => ({ name, rtype: 'promise' }));
  const plugins = sources.flatMap((source) => {
    const plugin = source.match(/@CapacitorPlugin(?:\(([\s\S]*?)\))?\s*(?:public |open )*class (\w+)/);
    if (!plugin) return [];
    const methods = [...source.matchAll(/@PluginMethod(\([^)]*\))?\s+(?:@\S+\s+)*(?:\w+ )*(?:void|fun) (\w+)/g)];
    const own = methods.map(([, kind = '', name]) => ({ name, rtype: /CALLBACK/.test(kind) ? 'callback' : 'promise' }));
    const name = plugin[1]?.match(/name\s*=\s*"(\w+)"/)?.[1] ?? plugin[2];
    return [{ name, methods: [...own, ...inherited, ...permissions] }];
  });
  return [...plugins, { name: 'CapacitorHttp', methods: [{ name: 'request', rtype: 'promise' }] }];
}

interface FormPart {
  type: 'string' | 'base64File';
  key: string;
  value: string;
  fileName?: string;
  contentType?: string;
}

/** Returns a form as Android writes it: values of texts as UTF-8, everything else with one byte for each letter. */
function writtenForm(parts: FormPart[], boundary: string): Buffer {
  const line = (text: string) => Buffer.from(`${text}\r\n`, 'latin1');
  const lines = parts.flatMap(({ type, key, value, fileName, contentType }) => [
    line(`--${boundary}`),
    ...(type === 'string'
      ? [line(`Content-Disposition: form-data; name="${key}"\r\n`), Buffer.from(value)]
      : [
          line(`Content-Disposition: form-data; name="${key}"; filename="${fileName}"`),
          line(`Content-Type: ${contentType}\r\n`),
          Buffer.from(value, 'base64'),
        ]),
    line(''),
  ]);
  return Buffer.concat([...lines, line(`--${boundary}--`)]);
}

/** Sends a request, in place of the phone's own HTTP. */
async function request({ url, method, data, dataType, headers }: Options & { url: string; headers: Options }) {
  const sent = new Headers(headers as Record<string, string>);
  let body = typeof data === 'string' || data === undefined ? (data as string | undefined) : JSON.stringify(data);
  if (dataType === 'formData') {
    sent.set('content-type', 'multipart/form-data; boundary=edge');
    body = writtenForm(data as FormPart[], 'edge') as unknown as string;
  }
  const reply = await fetch(url, { method: method as string, headers: sent, body });
  const text = await reply.text();
  const isJson = reply.headers.get('content-type')?.startsWith('application/json');
  return {
    status: reply.status,
    headers: Object.fromEntries(reply.headers),
    url,
    data: isJson ? JSON.parse(text) : text,
  };
}

/**
 * Turns the page into an Android phone's web view, with Capacitor's own bridge and these answers from the plugins. The
 * first listener gets all `events`, by "Plugin.event": a phone stores what has started the app until then.
 */
export async function beAndroid(page: Page, answers: Answers, events: Record<string, object[]> = {}): Promise<void> {
  const all: Answers = { 'CapacitorHttp.request': request, ...answers };
  await page.exposeFunction('askNative', async (name: string, options: Options) => {
    try {
      return { success: true, data: (await all[name]?.(options as never)) ?? {} };
    } catch (error) {
      const { message, code } = error as Error & { code?: string };
      return { success: false, error: { message, code } };
    }
  });
  await page.addInitScript(`
    WEBVIEW_SERVER_URL = 'https://localhost';
    CapacitorHttpAndroidInterface = { isEnabled: () => true };
    CapacitorCookiesAndroidInterface = { isEnabled: () => false };
    Capacitor = { Plugins: {}, PluginHeaders: ${JSON.stringify(pluginHeaders())} };
    const events = ${JSON.stringify(events)};
    androidBridge = {
      async postMessage(message) {
        const { callbackId, pluginId, methodName, options } = JSON.parse(message);
        const answer = (result) => androidBridge.onmessage({ data: JSON.stringify({ callbackId, ...result }) });
        if (methodName !== 'addListener') return answer(await askNative(pluginId + '.' + methodName, options));
        for (const data of events[pluginId + '.' + options.eventName]?.splice(0) ?? []) {
          answer({ success: true, save: true, data });
        }
      },
    };
    ${readFileSync(BRIDGE, 'utf8')}
  `);
  // Requests that only read go through an address of the app itself.
  await page.route('https://localhost/_capacitor_http_interceptor_*', async (route) => {
    const address = new URL(route.request().url()).searchParams.get('u')!;
    await route.fulfill({ response: await route.fetch({ url: address }) });
  });
}
