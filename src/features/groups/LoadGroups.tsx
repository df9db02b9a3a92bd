import { Bar, CustomShimmer, Gap, Row, repeat } from '@/components/placeholders/CustomShimmer';

/** Placeholder for a list of groups. */
export const LoadGroups = () => (
  <CustomShimmer>
    {repeat(10, (row) => (
      <Row key={row} height={87}>
        <Gap size={16} />
        <Bar width={60} height={60} radius={8} />
        <Gap size={12} />
        <div style={{ flex: 1, display: 'grid', gap: 8 }}>
          <Bar width={130} height={16} />
          <Bar width={70} height={11} />
          <Bar width={110} height={11} />
        </div>
        <Bar width={80} height={44} radius={8} />
        <Gap size={16} />
      </Row>
    ))}
  </CustomShimmer>
);
