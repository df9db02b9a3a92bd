import { Bar, Circle, CustomShimmer, Gap, Row, repeat } from '@/components/placeholders/CustomShimmer';

interface LoadMembersProps {
  /** Whether the title of the section is still missing, too. */
  hasTitle?: boolean;
  /** Whether only names will stand beside the photos. */
  hasNamesOnly?: boolean;
}

/** Placeholder for a list of people. */
export const LoadMembers = ({ hasTitle, hasNamesOnly }: LoadMembersProps) => (
  <CustomShimmer>
    {hasTitle && (
      <Row height={47}>
        <Gap size={16} />
        <Bar width={140} height={18} />
      </Row>
    )}
    {repeat(10, (row) => (
      <Row key={row} height={hasNamesOnly ? 67 : 75}>
        <Gap size={16} />
        <Circle size={50} />
        <Gap size={12} />
        <div style={{ display: 'grid', gap: 10 }}>
          <Bar width={120} height={15} />
          {!hasNamesOnly && <Bar width={150} height={12} />}
        </div>
      </Row>
    ))}
  </CustomShimmer>
);
