import { Bar, Circle, CustomShimmer, Gap, Row, repeat } from '@/components/placeholders/CustomShimmer';

interface LoadMembersProps {
  /** Below the title of their section, which is on its way, too. */
  hasTitle?: boolean;
  /** Nothing but their names will stand beside their photos. */
  hasNamesOnly?: boolean;
}

/** Rows of people who are on their way. */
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
