import { label } from '@/core/LanguageLabels';
import { Screen } from '../Screen';
import { Bar, Circle, CustomShimmer, Gap, Row, repeat } from './CustomShimmer';
import styles from './placeholders.module.css';

/** Placeholder for a chat, or for the head of a post: a picture with a bar beside it. */
const CustomShimmerItem = () => (
  <Row>
    <Circle size={60} />
    <Gap size={10} />
    <Bar height={60} radius={10} />
  </Row>
);

const Post = () => (
  <>
    <CustomShimmerItem />
    <Gap size={10} />
    <Bar ratio={1 / 0.7} radius={10} />
    <Gap size={10} />
    <Bar height={50} radius={10} />
  </>
);

/** Placeholder for the page with the list of chats. */
export function ChatPageLoadingShimmer() {
  return (
    <Screen title={label('app_str_messages', 'Messages')}>
      <CustomShimmer padding="0 10px">
        <ul className={styles.rows}>
          {repeat(20, (row) => (
            <li key={row}>
              <CustomShimmerItem />
            </li>
          ))}
        </ul>
      </CustomShimmer>
    </Screen>
  );
}

/** Placeholder for the posts feed. */
export function HomePageLoadingShimmer() {
  return (
    <CustomShimmer padding="20px 10px 100px">
      <Post />
      <Gap size={20} />
      <Post />
    </CustomShimmer>
  );
}

/** Placeholder for any list of items with a picture and lines of text. */
export function LoadBusinessListing() {
  return (
    <CustomShimmer>
      {repeat(10, (row) => (
        <Row key={row} height={108}>
          <Gap size={16} />
          <Bar width={70} height={70} radius={8} />
          <Gap size={16} />
          <div className={styles.column}>
            {['60%', '100%', '80%', '45%'].map((width) => (
              <div key={width} style={{ width, padding: '3px 18px 3px 0' }}>
                <Bar height={15} />
              </div>
            ))}
          </div>
        </Row>
      ))}
    </CustomShimmer>
  );
}

/** Placeholder for the page of a business, a place or a group; with `hasCover`, for what is below its cover. */
export function ExtendedViewShimmer({ hasCover = false }) {
  return (
    <CustomShimmer padding={10}>
      {!hasCover && <Bar height={200} radius={14} />}
      <Gap size={20} />
      <Bars heights={[20, 20, 20, 150, 150, 20, 20, 20, 20]} gap={13} />
    </CustomShimmer>
  );
}

/** Placeholder for the list of premium plans. */
export function PremiumPlanShimmer() {
  return (
    <CustomShimmer padding={30}>
      <Gap size={39} />
      <Bar height={20} />
      <Gap size={39} />
      <Bars heights={[150, 150, 150]} gap={30} />
      <Gap size={30} />
    </CustomShimmer>
  );
}

/** Placeholder for the premium membership page with its ways to pay. */
export function PaymentScreenLoader() {
  return (
    <CustomShimmer padding={30}>
      <Gap size={39} />
      <Bars heights={[20, 20]} gap={39} />
      {repeat(3, (row) => (
        <div key={row} style={{ paddingTop: 30 }}>
          <Row spread>
            <Circle size={80} />
            <Gap size={30} />
            <Circle size={80} />
          </Row>
        </div>
      ))}
    </CustomShimmer>
  );
}

function Bars({ heights, gap }: { heights: number[]; gap: number }) {
  return (
    <div className={styles.column} style={{ gap }}>
      {heights.map((height, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the bars never change
        <Bar key={index} height={height} radius={height < 100 ? undefined : 14} />
      ))}
    </div>
  );
}
