import { Bar, Circle, CustomShimmer, Gap, Row, repeat } from '@/components/placeholders/CustomShimmer';
import styles from './ProfileHeader.module.css';

/** Placeholder for a profile: the picture beside the name, the tabs, and the lines below. */
export const ProfileShimmer = () => (
  <CustomShimmer>
    <div className={styles.header}>
      <Circle size={80} />
      <div>
        <Row height={29}>
          <Bar width={130} height={20} radius={8} />
        </Row>
        {repeat(4, (line) => (
          <Row key={line} height={20}>
            <Bar width={170} height={12} radius={8} />
          </Row>
        ))}
      </div>
    </div>
    <Row height={49} spread>
      {repeat(3, (tab) => (
        <Bar key={tab} width={56} height={16} radius={8} />
      ))}
    </Row>
    <Gap size={8} />
    {repeat(8, (row) => (
      <Row key={row} height={70}>
        <Gap size={16} />
        <Circle size={24} />
        <Gap size={16} />
        <div style={{ display: 'grid', gap: 8 }}>
          <Bar width={90} height={12} radius={8} />
          <Bar width={180} height={20} radius={8} />
        </div>
      </Row>
    ))}
  </CustomShimmer>
);
