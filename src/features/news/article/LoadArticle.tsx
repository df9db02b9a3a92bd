import { Bar, CustomShimmer, Gap, repeat } from '@/components/placeholders/CustomShimmer';

/** Stands in for an article that is still on its way. */
export const LoadArticle = () => (
  <CustomShimmer padding={16}>
    <Bar height={56} />
    <Gap size={16} />
    <Bar width={200} height={36} />
    <Gap size={16} />
    <Bar height={200} />
    {repeat(6, (line) => (
      <div key={line} style={{ paddingTop: 12 }}>
        <Bar height={16} />
      </div>
    ))}
  </CustomShimmer>
);
