import { Bar, Circle, CustomShimmer, Gap, Row, repeat } from '@/components/placeholders/CustomShimmer';

/** Placeholder for a list of people. */
export const LoadPeople = () => (
  <CustomShimmer>
    {repeat(10, (row) => (
      <Row key={row} height={76}>
        <Gap size={16} />
        <Circle size={50} />
        <Gap size={12} />
        <Bar width={160} height={36} />
      </Row>
    ))}
  </CustomShimmer>
);
