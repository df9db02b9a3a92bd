import type { ReactNode } from 'react';
import { Bar, CustomShimmer, Gap, Row, repeat } from '@/components/placeholders/CustomShimmer';

interface LoadRowsProps {
  /** The height of a row, with the line below it. */
  height: number;
  /** What each row begins with. */
  start: ReactNode;
  /** The space between `start` and the texts. */
  gap: number;
  lines: readonly number[];
}

/** Placeholder for a list. `lines` has the widths of the texts in a row. */
export const LoadRows = ({ height, start, gap, lines }: LoadRowsProps) => (
  <CustomShimmer>
    {repeat(8, (row) => (
      <Row key={row} height={height}>
        <Gap size={16} />
        {start}
        <Gap size={gap} />
        <div style={{ display: 'grid', gap: 8 }}>
          {lines.map((width, line) => (
            <Bar key={width} width={width} height={line === 0 ? 18 : 12} radius={6} />
          ))}
        </div>
      </Row>
    ))}
  </CustomShimmer>
);
