import { Bar, Circle, CustomShimmer, Gap, Row, repeat } from '@/components/placeholders/CustomShimmer';

/** A profile on its way: the picture beside the name, and what is known below. */
export const ProfileShimmer = () => (
  <CustomShimmer padding={16}>
    <Row height={96}>
      <Circle size={80} />
      <Gap size={16} />
      <Bar height={64} radius={8} />
    </Row>
    <Gap size={16} />
    {repeat(7, (row) => (
      <Row key={row} height={72}>
        <Circle size={24} />
        <Gap size={16} />
        <Bar height={40} radius={8} />
      </Row>
    ))}
  </CustomShimmer>
);
