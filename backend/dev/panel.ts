/*
 * Returns a page of forms that imitate what a phone would hand to the app. The server only builds
 * the page: its script stops each form from being submitted and posts a message on the 'developer'
 * broadcast channel, which other tabs of the same origin can hear. The data-kind of a form decides
 * what the script sends. Push messages take a longer path, from the list of pushes through
 * pushForm and fields into inputs, which pushOf in the script gathers again, so names in the
 * markup and in the script must change together.
 */
import { html } from '../markup';

/**
 * The two groups of ids end up in different places. The script puts ids directly into the data of
 * the message, but packs item as JSON into a single text under data.data. All values arrive as
 * texts, since they come from form fields.
 */
interface Push {
  about: string;
  /** The codes of messages that open this screen. */
  types: number[];
  /** Ids at the top level of the message, each with a sample. */
  ids?: Record<string, string>;
  /** Ids of the item that the message is about, each with a sample. */
  item?: Record<string, string>;
}

/**
 * Choosing type 17 for the post in a group sends the data { type: '17', data:
 * '{"post_id":"2001","site_id":"5"}' }. An entry with neither ids nor item, such as the one for
 * all the news, sends its type alone.
 */
const pushes: Push[] = [
  { about: 'A new enquiry', types: [2], ids: { thread_id: '504' } },
  { about: 'Somebody looked at your business', types: [3], ids: { user_business_id: '4' } },
  { about: 'A new review', types: [4], ids: { business_id: '1' } },
  { about: 'Your business was changed', types: [8], ids: { business_id: '1' } },
  { about: 'A post in a group', types: [17, 21, 24], item: { post_id: '2001', site_id: '5' } },
  { about: 'Somebody asks to join your group', types: [19], item: { site_id: '5' } },
  { about: 'You were let into a group', types: [16], item: { site_id: '5' } },
  { about: 'You were not let into a group', types: [23], item: { site_id: '5' } },
  { about: 'A group has news', types: [20, 25], item: { site_id: '5' } },
  { about: 'A post waits for approval', types: [22], item: { site_id: '5' } },
  { about: 'An event', types: [35, 36, 37, 38, 39], item: { event_id: '3' } },
  { about: 'An article', types: [41, 42, 43], item: { news_id: '9' } },
  { about: 'A job', types: [27, 28, 29, 30], item: { job_vacancy_id: '2' } },
  { about: 'All the news', types: [47] },
  { about: 'The dashboard, afresh', types: [33, 34] },
];

/**
 * The part goes before each name, so that the script can sort the fields again: 'item.site_id' is
 * cut to 'site_id' and put into the item. Names and values enter the markup unchanged, so a sample
 * must not contain a double quotation mark.
 */
const fields = (ids: Record<string, string> = {}, part = '') =>
  Object.entries(ids)
    .map(([name, value]) => `<label>${name} <input name="${part}${name}" value="${value}" size="5"></label>`)
    .join(' ');

/**
 * The values of the buttons are read by the script: 'push' and 'pushTap' are sent as the kind of
 * the message, while 'launch' leaves a 'pushTap' in the session storage for a newly opened window.
 * The text of the h3 becomes the title of the push, so the heading can't be changed without
 * changing the message.
 */
const pushForm = ({ about, types, ids, item }: Push) => `
  <form data-kind="push">
    <h3>${about}</h3>
    <label>type <select name="type">${types.map((type) => `<option>${type}</option>`).join('')}</select></label>
    ${fields(ids)} ${fields(item, 'item.')}
    <p><button value="push">Arrives</button> <button value="pushTap">Is tapped</button>
    <button value="launch">Starts the app</button></p>
  </form>`;

const style = `
  form{padding:12px 0;border-top:1px solid #ddd} h2{margin-top:40px} h3{margin:0 0 8px;font-size:16px} p{margin:8px 0}
  label{display:inline-block;margin-right:12px} input,select,textarea{font:inherit;padding:4px 8px} .wide{width:100%;box-sizing:border-box}`;

/** The script of the page. */
const script = `
  const channel = new BroadcastChannel('developer');
  const allow = document.getElementById('allow');
  const tellPermission = () => { allow.hidden = Notification.permission === 'granted'; };
  allow.querySelector('button').onclick = () => Notification.requestPermission().then(tellPermission);
  tellPermission();

  function pushOf(form) {
    const data = {}, item = {};
    for (const [name, value] of new FormData(form)) {
      if (name.startsWith('item.')) item[name.slice(5)] = value;
      else data[name] = value;
    }
    if (Object.keys(item).length) data.data = JSON.stringify(item);
    return { title: form.querySelector('h3').textContent, body: 'Tap to see it', data };
  }

  addEventListener('submit', (event) => {
    event.preventDefault();
    const form = event.target;
    const { kind } = form.dataset;
    if (kind === 'link') channel.postMessage({ kind, url: form.url.value });
    if (kind === 'shareText') channel.postMessage({ kind, text: form.text.value });
    if (kind === 'scannedCode') channel.postMessage({ kind, text: form.text.value });
    if (kind === 'shareFiles') channel.postMessage({ kind, files: [...form.files.files] });
    if (kind !== 'push') return;
    const push = pushOf(form);
    if (event.submitter.value !== 'launch') return channel.postMessage({ kind: event.submitter.value, ...push });
    // The new window gets a copy of what this one keeps, and reads it once it listens for messages.
    sessionStorage.setItem('launchEvent', JSON.stringify({ kind: 'pushTap', ...push }));
    window.open('/');
    sessionStorage.removeItem('launchEvent');
  });`;

/** A page that plays what reaches a phone from outside: push messages, links and shared things. */
export const panel = (request: Request): Response =>
  html(`<title>Developer's page</title><style>${style}</style>
    <h1>Sent to the open app</h1>
    <p>Keep the app open in another tab of this browser.</p>
    <h2>Links and shared things</h2>
    <form data-kind="link"><h3>A link is opened</h3>
      <p><input class="wide" name="url" type="text" aria-label="Link" value="${new URL(request.url).origin}/group?groupId=9&amp;userId=3"></p>
      <button>Open</button></form>
    <form data-kind="shareText"><h3>Text is shared</h3>
      <p><textarea class="wide" name="text" rows="3" aria-label="Text">See you at the spring fair!</textarea></p>
      <button>Share</button></form>
    <form data-kind="shareFiles"><h3>Files are shared</h3>
      <p><input name="files" type="file" multiple required aria-label="Files"></p>
      <button>Share</button></form>
    <h2>The camera</h2>
    <form data-kind="scannedCode"><h3>A scanned code</h3>
      <p>Counts while the app scans, with or without a camera.</p>
      <p><textarea class="wide" name="text" rows="2" aria-label="A scanned code">{"event_id":"1","user_id":"2"}</textarea></p>
      <button>Scan</button></form>
    <h2>The dashboard</h2>
    <p><a href="banner">The banner over it</a></p>
    <h2>Push messages</h2>
    <p id="allow">The browser shows none of the app's notifications yet. <button type="button">Allow them</button></p>
    ${pushes.map(pushForm).join('')}
    <script>${script}</script>`);
