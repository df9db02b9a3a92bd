import { Bar, CustomShimmer, Gap, repeat } from '@/components/placeholders/CustomShimmer';

/** Event cards that are on their way. */
export const LoadEvents = () => (
  <CustomShimmer padding="12px 16px">
    {repeat(3, (card) => (
      <div key={card} style={{ display: 'grid', gap: 8, paddingBottom: 24 }}>
        <Bar height={220} radius={14} />
        <Bar width={180} height={16} radius={8} />
        <Bar height={22} radius={8} />
        <Bar width={140} height={16} radius={8} />
        <Gap size={4} />
        <Bar height={44} radius={8} />
      </div>
    ))}
  </CustomShimmer>
);
