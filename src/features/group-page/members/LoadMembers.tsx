import { Bar, Circle, CustomShimmer, Gap, Row, repeat } from '@/components/placeholders/CustomShimmer';

/** Rows of people who are on their way, below the title of their section if that is on its way, too. */
export const LoadMembers = ({ hasTitle }: { hasTitle?: boolean }) => (
  <CustomShimmer>
    {hasTitle && (
      <Row height={47}>
        <Gap size={16} />
        <Bar width={140} height={18} />
      </Row>
    )}
    {repeat(10, (row) => (
      <Row key={row} height={75}>
        <Gap size={16} />
        <Circle size={50} />
        <Gap size={12} />
        <div style={{ display: 'grid', gap: 10 }}>
          <Bar width={120} height={15} />
          <Bar width={150} height={12} />
        </div>
      </Row>
    ))}
  </CustomShimmer>
);
