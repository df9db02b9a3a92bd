import { Bar, Circle, CustomShimmer, Row, repeat } from '@/components/placeholders/CustomShimmer';

/** Placeholder for the form: the picture, and the lines below it. */
export const LoadProfileForm = () => (
  <CustomShimmer padding="24px 25px">
    <Row spread>
      <Circle size={120} />
    </Row>
    {repeat(8, (row) => (
      <div key={row} style={{ paddingTop: 16 }}>
        <Row height={20}>
          <Bar width={96} height={12} radius={8} />
        </Row>
        <Row height={55}>
          <Bar height={24} radius={8} />
        </Row>
      </div>
    ))}
  </CustomShimmer>
);
