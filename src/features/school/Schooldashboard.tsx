import type { Site } from '@/api/groups';
import { ParentDashboard } from './dashboards/ParentDashboard';
import { PrincipleDashboard } from './dashboards/PrincipleDashboard';
import { Teacherdashboard } from './dashboards/Teacherdashboard';

/** What a school offers to somebody of this designation. It stands in the group's page, which scrolls. */
export function Schooldashboard({ group }: { group: Site }) {
  const designation = group.designation_name.toLowerCase();
  if (designation.includes('parent')) return <ParentDashboard group={group} />;
  if (designation.includes('teacher')) return <Teacherdashboard group={group} />;
  return <PrincipleDashboard group={group} />;
}
