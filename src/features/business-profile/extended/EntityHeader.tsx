/*
 * Draws the top of an entity's page from its record: pictures with tags over them, then the number
 * of views beside the buttons. Reporting is possible for any entity, while the buttons to reach it
 * depend on a mobile number.
 */
import { Flag, Phone } from 'lucide-react';
import type { BusinessDataList } from '@/api/businesses';
import { IconButton } from '@/components/IconButton';
import { GetCarouselView } from '@/components/pictures/GetCarouselView';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { openOrTell } from '@/core/openOrTell';
import { textOf } from '@/core/record';
import { useStack } from '@/navigation/hooks';
import { callNumber, openWhatsApp } from '@/platform/phoneNumbers';
import { openReport } from '../report/openReport';
import styles from './EntityHeader.module.css';

const MOST_TAGS = 2;

/** The top of an entity's page: its pictures and tags, and buttons to reach or report it. */
export function EntityHeader({ record }: { record: BusinessDataList }) {
  // The text 'food, sweets, snacks' becomes the two tags food and sweets. Splitting an empty text
  // gives one empty piece, which the filter removes, so no empty list is drawn.
  const tags = textOf(record.metatags)
    .split(',')
    .slice(0, MOST_TAGS)
    .map((tag) => tag.trim())
    .filter(Boolean);
  return (
    <>
      <div className={styles.pictures}>
        <GetCarouselView business={record} />
        {tags.length > 0 && (
          <ul className={styles.tags}>
            {tags.map((tag) => (
              <li key={tag}>{tag}</li>
            ))}
          </ul>
        )}
      </div>
      <div className={styles.line}>
        <p>
          {label('app_str_total_view', 'Total views')} : {textOf(record.visits)}
        </p>
        <Actions record={record} />
      </div>
    </>
  );
}

function Actions({ record }: { record: BusinessDataList }) {
  // Taken during the render, since hooks can't be called in the click handler that needs it.
  const stack = useStack();
  const entity = { entityId: textOf(record.id), assetTypeId: textOf(record.asset_type_id) };
  // May be empty. WhatsApp then gets +91 in its place, whereas a call is made with the empty code
  // as it is.
  const code = textOf(record.country_code);
  // An empty string here hides both contact buttons.
  const mobile = textOf(record.mobile);
  return (
    <div className={styles.actions}>
      <IconButton
        name={label('app_str_report', 'Report')}
        onClick={() => openReport(stack, { type: 'site', ...entity })}
      >
        <Flag size={18} />
      </IconButton>
      {mobile && (
        <>
          <IconButton name="WhatsApp" onClick={() => openOrTell(openWhatsApp(code || '+91', mobile))}>
            <img src={AssetPath.whatsapp} alt="" width={22} height={22} />
          </IconButton>
          <IconButton name={label('app_str_call', 'Call')} onClick={() => openOrTell(callNumber(code, mobile))}>
            <Phone size={18} />
          </IconButton>
        </>
      )}
    </div>
  );
}
