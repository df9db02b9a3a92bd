/*
 * Turns an instruction into the page it points at: `pageOfInstruction` checks the kind and the id,
 * then the table `pages` builds the page. What `navigateto` holds depends on the kind: the text
 * itself for "text", nothing that is read for "image", an id for the others.
 */
import type { ReactNode } from 'react';
import type { InstructionData } from '@/api/home';
import { MainExtendedViewScreen, TabbedBusinessProfile } from '@/features/business-profile';
import { EventDetails } from '@/features/events';
import { JobDetailsScreenNew } from '@/features/jobs';
import { SinglePostDetailsScreen } from '@/features/posts';
import { InstructionDetailsPage } from '.';
import { wholeNumber } from './links';

const pages: Record<string, (instruction: InstructionData) => ReactNode> = {
  text: ({ full_url, navigateto }) => <InstructionDetailsPage fullUrl={full_url} kind="text" text={navigateto} />,
  image: ({ full_url, button_name }) => <InstructionDetailsPage fullUrl={full_url} kind="image" text={button_name} />,
  post: ({ navigateto }) => <SinglePostDetailsScreen postId={navigateto} siteId="" />,
  event: ({ navigateto }) => <EventDetails eventId={navigateto} />,
  place: ({ navigateto }) => <MainExtendedViewScreen entityId={navigateto} isDeepLink={false} />,
  business: ({ navigateto, button_name }) => (
    <TabbedBusinessProfile isOtherUser isDeepLink={false} businessId={navigateto} name={button_name} />
  ),
  job: ({ navigateto }) => {
    // "12" opens job 12 and "twelve" opens nothing. The way through a number also tidies the id: "
    // 012 " becomes "12".
    const jobId = wholeNumber(navigateto);
    return jobId === null ? null : <JobDetailsScreenNew jobId={String(jobId)} />;
  },
};

/** Returns the page that an instruction of the club's office points at. Null for a kind that the app doesn't know. */
export function pageOfInstruction(instruction: InstructionData): ReactNode {
  const { navigatetype, navigateto } = instruction;
  const isAboutItem = !['text', 'image'].includes(navigatetype);
  // A plain lookup would also find inherited names such as "toString", which are no kinds.
  if (!Object.hasOwn(pages, navigatetype) || (isAboutItem && navigateto === '')) return null;
  return pages[navigatetype]!(instruction);
}
