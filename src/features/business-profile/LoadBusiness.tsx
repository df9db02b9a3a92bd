import { Bar, CustomShimmer, Row, repeat } from '@/components/placeholders/CustomShimmer';
import { Sections } from './Section';

/** Placeholder for a business's page below the cover: the tabs, the buttons, and the first cards. */
export const LoadBusiness = () => (
  <CustomShimmer>
    <Row spread height={49}>
      {repeat(3, (tab) => (
        <Bar key={tab} width={70} height={16} />
      ))}
    </Row>
    <Sections>
      <div style={{ display: 'flex', gap: 8 }}>
        {[110, 125, 90].map((width) => (
          <Bar key={width} width={width} height={44} radius={24} />
        ))}
      </div>
      <Bar height={170} radius={14} />
      <Bar height={54} radius={14} />
      <Bar width={120} height={20} />
      <Bar height={260} radius={14} />
    </Sections>
  </CustomShimmer>
);
