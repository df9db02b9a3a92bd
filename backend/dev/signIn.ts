/*
 * Builds a page with one button per sample account of the provider that the query names, and
 * broadcasts the answer behind the clicked button. The helpers give an answer the fields of their
 * provider, and `SAMPLES` groups the answers under the names that the query uses. Texts become
 * buttons here, while the answers travel as JSON inside the page's script.
 */
import { CLOSED_ACCOUNT, UNPROVEN_ACCOUNT } from '../areas/accounts';
import { html } from '../markup';

interface Sample {
  text: string;
  answer: unknown;
}

/**
 * Derives the token from the id, so `asha` gets `sample-asha` each time and can be recognised by
 * it.
 */
const google = (text: string, id: string, displayName: string): Sample => ({
  text,
  answer: { id, displayName, email: `${id}@example.com`, photoUrl: '', accessToken: `sample-${id}` },
});
const apple = (text: string, userIdentifier: string, familyName: string): Sample => ({
  text,
  answer: {
    userIdentifier,
    familyName,
    email: `${userIdentifier}@example.com`,
    authorizationCode: `sample-${userIdentifier}`,
  },
});
/**
 * Takes the phone without its country code, as `+91` is put before it here. This covers success
 * only; the other two kinds of answer are written out in `SAMPLES`.
 */
const truecaller = (text: string, phone: string, firstName: string, lastName: string): Sample => ({
  text,
  answer: {
    kind: 'success',
    profile: {
      firstName,
      lastName,
      countryCode: 'IN',
      phoneNumber: `+91${phone}`,
      accessToken: `sample-${phone}`,
      avatarUrl: null,
    },
  },
});

const SAMPLES: Record<string, { name: string; samples: Sample[] }> = {
  google: {
    name: 'Google',
    samples: [
      google('Asha Patel, a member', 'asha', 'Asha Patel'),
      google('Kavita Desai, a member without a verified number', 'kavita', 'Kavita Desai'),
      google('Nisha Rao, new here', 'nisha', 'Nisha Rao'),
      google('Dev Kapoor, whose account is closed', CLOSED_ACCOUNT.id, 'Dev Kapoor'),
      google('Kiran Das, who must verify the phone', UNPROVEN_ACCOUNT.id, 'Kiran Das'),
    ],
  },
  apple: {
    name: 'Apple',
    samples: [
      apple('Patel, a member', 'asha', 'Patel'),
      apple('Rao, new here', 'nisha', 'Rao'),
      apple('Kapoor, whose account is closed', CLOSED_ACCOUNT.id, 'Kapoor'),
      apple('Das, who must verify the phone', UNPROVEN_ACCOUNT.id, 'Das'),
    ],
  },
  truecaller: {
    name: 'Truecaller',
    samples: [
      truecaller('Asha Patel, a member', '9876543210', 'Asha', 'Patel'),
      truecaller('Nisha Rao, new here', '9876500001', 'Nisha', 'Rao'),
      truecaller('Dev Kapoor, whose account is closed', CLOSED_ACCOUNT.phone, 'Dev', 'Kapoor'),
      { text: 'The number must be verified in Truecaller first', answer: { kind: 'verification' } },
      { text: 'The service fails', answer: { kind: 'failure', errorCode: '3' } },
    ],
  },
};

/** Plays a sign-in provider. The app opens this page in a window of its own, and gets the chosen account. */
export function signIn(request: Request): Response {
  const provider = new URL(request.url).searchParams.get('provider') ?? '';
  // `Object.hasOwn` keeps inherited names such as `constructor` from passing as a provider. They
  // end in a 404, like any unknown name.
  const found = Object.hasOwn(SAMPLES, provider) ? SAMPLES[provider] : undefined;
  if (!found) return new Response(null, { status: 404 });
  // The value is the position in `samples`, and the script looks up `answers` by it. Both lists
  // must keep the same order: Google's third button has value 2 and so sends Nisha Rao.
  const buttons = found.samples.map(({ text }, index) => `<p><button value="${index}">${text}</button></p>`);
  return html(`<title>Sign in with ${found.name}</title>
    <h1>Sign in with ${found.name}</h1>
    <p>This page of the local back end stands in for ${found.name}. Choose who signs in, or close the window.</p>
    ${buttons.join('')}
    <script>
      const answers = ${JSON.stringify(found.samples.map(({ answer }) => answer))};
      const state = new URLSearchParams(location.search).get('state');
      const channel = new BroadcastChannel('developer');
      for (const button of document.querySelectorAll('button')) {
        button.onclick = () => channel.postMessage({ kind: 'sign-in', state, answer: answers[button.value] });
      }
    </script>`);
}
