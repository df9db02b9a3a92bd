import { Bar, CustomShimmer, repeat } from './CustomShimmer';

/** Placeholder for a form. */
export function LoadForm() {
  return (
    <CustomShimmer padding="0 24px">
      {repeat(8, (row) => (
        <div key={row} style={{ display: 'grid', gap: 12, paddingTop: 24 }}>
          <Bar width={120} height={18} radius={8} />
          <Bar height={48} radius={8} />
        </div>
      ))}
    </CustomShimmer>
  );
}
