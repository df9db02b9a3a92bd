import type { ReactNode } from 'react';
import type { InstructionData } from '@/api/home';
import { textOf } from '@/core/record';
import { MainExtendedViewScreen, TabbedBusinessProfile } from '@/features/business-profile';
import { EventDetails } from '@/features/events';
import { JobDetailsScreenNew } from '@/features/jobs';
import { InstructionDetailsPage } from '@/features/links';
import { SinglePostDetailsScreen } from '@/features/posts';
import { wholeNumber } from './links';

type Target = Record<'navigatetype' | 'navigateto' | 'button_name' | 'full_url', string>;

const pages: Record<string, (target: Target) => ReactNode> = {
  text: ({ full_url, navigateto }) => <InstructionDetailsPage fullUrl={full_url} kind="text" text={navigateto} />,
  image: ({ full_url, button_name }) => <InstructionDetailsPage fullUrl={full_url} kind="image" text={button_name} />,
  post: ({ navigateto }) => <SinglePostDetailsScreen postId={navigateto} siteId="" isFromLink={false} />,
  event: ({ navigateto }) => <EventDetails eventId={navigateto} />,
  place: ({ navigateto }) => <MainExtendedViewScreen entityId={navigateto} isDeepLink={false} />,
  business: ({ navigateto, button_name }) => (
    <TabbedBusinessProfile isOtherUser isDeepLink={false} businessId={navigateto} name={button_name} referenceBy="" />
  ),
  job: ({ navigateto }) => {
    const jobId = wholeNumber(navigateto);
    return jobId === null ? null : <JobDetailsScreenNew jobId={jobId} isOwnJob={false} userId="" />;
  },
};

/** The page that an instruction of the club's office points at; none for a kind that the app doesn't know. */
export function pageOfInstruction(instruction: InstructionData): ReactNode {
  const target = {
    navigatetype: textOf(instruction.navigatetype),
    navigateto: textOf(instruction.navigateto),
    button_name: textOf(instruction.button_name),
    full_url: textOf(instruction.full_url),
  };
  const isAboutItem = !['text', 'image'].includes(target.navigatetype);
  if (!Object.hasOwn(pages, target.navigatetype) || (isAboutItem && target.navigateto === '')) return null;
  return pages[target.navigatetype]!(target);
}
