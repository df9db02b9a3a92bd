/*
 * Opens a donor's profile on the given stack, passing the row's data along so the page needn't
 * wait.
 */
import type { DonorData } from '@/api/bloodDonors';
import type { PageStack } from '@/navigation/PageStack';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { BloodDonorProfile } from '..';

export const openDonor = (stack: PageStack, donor: DonorData) =>
  RouteGenerator.newPageWithouName(stack, <BloodDonorProfile donorId={donor.id} donor={donor} />);
