import { Bar, CustomShimmer, Gap, Row, repeat } from './CustomShimmer';

/** Placeholder for a list of texts. */
export const LoadTexts = () => (
  <CustomShimmer>
    {repeat(12, (row) => (
      <Row key={row} height={57}>
        <Gap size={16} />
        <Bar width={150} height={16} />
      </Row>
    ))}
  </CustomShimmer>
);
