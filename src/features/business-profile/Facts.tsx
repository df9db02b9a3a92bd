import { Bar, CustomShimmer, Row, repeat } from '@/components/placeholders/CustomShimmer';
import styles from './Facts.module.css';

export interface Fact {
  name: string;
  value: string;
  /** Called after a tap on the value, as to call a number or write to an address. */
  open?: () => unknown;
}

export const isKnown = ({ value }: Fact): boolean => value.trim() !== '';

/** The details of somebody or something, line by line. */
export function Facts({ facts }: { facts: readonly Fact[] }) {
  return (
    <dl className={styles.facts}>
      {facts.map(({ name, value, open }) => (
        <div key={name}>
          <dt>{name}</dt>
          <dd>
            {open ? (
              <button type="button" onClick={() => open()}>
                {value}
              </button>
            ) : (
              value
            )}
          </dd>
        </div>
      ))}
    </dl>
  );
}

/** Placeholder for further lines. */
export const LoadFacts = () => (
  <CustomShimmer>
    {repeat(6, (line) => (
      <Row key={line} height={67}>
        <Bar width={150} height={16} />
      </Row>
    ))}
  </CustomShimmer>
);
