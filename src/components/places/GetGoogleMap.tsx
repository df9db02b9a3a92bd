import { Suspense } from 'react';
import { lazyScreen } from '@/navigation/lazyScreen';
import { ScreenBoundary } from '@/navigation/ScreenBoundary';
import type { Position } from '@/platform/location';
import { Spinner } from '../Spinner';
import styles from './GetGoogleMap.module.css';

export interface MapMarker extends Position {
  id: string;
  /** Shown over the pin when it is tapped. */
  title?: string;
  snippet?: string;
  /** Called when the text over the pin is tapped. */
  onTap?: () => void;
}

export interface MapProps extends Position {
  markers: MapMarker[];
  zoom?: number;
  /** The radius of a circle around the centre, in metres. */
  radius?: number;
  /** Where the member is, with a button that leads back there. */
  ownPosition?: Position | null;
  /** Shows all markers, as large as they fit, instead of the centre. */
  fitsMarkers?: boolean;
}

const LeafletMap = lazyScreen(() => import('./LeafletMap'), 'LeafletMap');

/**
 * A map around a point, drawn by Leaflet, as large as what holds it. When the point changes, the map jumps there and
 * keeps its zoom. The wheel and a single finger scroll the page past it; the mouse and two fingers move the map.
 */
export function GetGoogleMap(props: MapProps) {
  return (
    <div className={styles.frame}>
      <ScreenBoundary>
        <Suspense fallback={<Spinner />}>
          <LeafletMap {...props} />
        </Suspense>
      </ScreenBoundary>
    </div>
  );
}
