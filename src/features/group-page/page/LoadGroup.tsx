import { Bar, CustomShimmer, Row, repeat } from '@/components/placeholders/CustomShimmer';
import styles from './AboutTab.module.css';
import tiles from './Tiles.module.css';

/** Placeholder for what stands below a group's cover: the tabs, the name, the members and the buttons. */
export const LoadGroup = () => (
  <CustomShimmer>
    <Row spread height={65}>
      {repeat(4, (tab) => (
        <Bar key={tab} width={60} height={40} />
      ))}
    </Row>
    <div className={styles.about}>
      <Bar width={200} height={28} />
      <Bar width={160} height={18} />
      <Bar width={230} height={40} radius={20} />
      <div className={tiles.tiles}>
        {repeat(4, (tile) => (
          <Bar key={tile} height={44} />
        ))}
      </div>
      {repeat(3, (line) => (
        <Bar key={line} height={16} />
      ))}
    </div>
  </CustomShimmer>
);
