const HOSTS = /(^|\.)(youtube\.com|youtube-nocookie\.com|youtu\.be)$/;
const ID = /^[\w-]{11}$/;

function addressOf(link: string): URL | null {
  try {
    return new URL(/^https?:/i.test(link) ? link : `https://${link}`);
  } catch {
    return null;
  }
}

/** The id in a link to a YouTube video, or the bare id itself; null for anything else. */
export function youtubeId(link: string): string | null {
  const source = link.trim();
  if (ID.test(source)) return source;
  const address = addressOf(source);
  if (!address || !HOSTS.test(address.hostname)) return null;
  // youtu.be/ID, or a kind before it: embed/ID, shorts/ID, live/ID.
  const [first, second] = address.pathname.split('/').filter(Boolean);
  const id = address.searchParams.get('v') ?? (address.hostname.endsWith('youtu.be') ? first : second);
  return id && ID.test(id) ? id : null;
}
