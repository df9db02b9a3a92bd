import 'leaflet/dist/leaflet.css';
import {
  circle,
  divIcon,
  map as drawMap,
  type FitBoundsOptions,
  type Map as Leaflet,
  latLngBounds,
  layerGroup,
  marker,
  tileLayer,
} from 'leaflet';
import { LocateFixed, Minus, Plus } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { label } from '@/core/LanguageLabels';
import { settings } from '@/core/settings';
import type { Position } from '@/platform/location';
import { IconButton } from '../IconButton';
import type { MapMarker, MapProps } from './GetGoogleMap';
import styles from './LeafletMap.module.css';

const CLOSEST = 19;
/** The free space around all pins. They stand up from their place, and the buttons cover the right edge. */
const AROUND_PINS: FitBoundsOptions = {
  paddingTopLeft: [32, 48],
  paddingBottomRight: [72, 16],
  maxZoom: 15,
  animate: false,
};
/** Milliseconds until a zoom that has begun is over. */
const ZOOMING = 300;

/** Brings a position onto the globe: 190 degrees east are 170 west. */
function onGlobe({ latitude, longitude }: Position): [latitude: number, longitude: number] {
  return [Math.min(90, Math.max(-90, latitude)), ((((longitude + 180) % 360) + 360) % 360) - 180];
}

const pin = () =>
  divIcon({
    className: styles.pin,
    html: '<svg viewBox="0 0 30 40"><path d="M15 39C8 28 2 22 2 14a13 13 0 0 1 26 0c0 8-6 14-13 25z"/><circle cx="15" cy="14" r="5"/></svg>',
    iconSize: [30, 40],
    iconAnchor: [15, 39],
    popupAnchor: [0, -36],
  });

function note({ title = '', snippet = '', onTap }: MapMarker): HTMLElement {
  const element = document.createElement(onTap ? 'button' : 'div');
  element.className = styles.note!;
  for (const [tag, text] of [['b', title] as const, ['span', snippet] as const]) {
    if (text) element.appendChild(document.createElement(tag)).textContent = text;
  }
  if (onTap) element.addEventListener('click', onTap);
  return element;
}

function pinOf(place: MapMarker) {
  const { title = '', snippet } = place;
  const hasNote = Boolean(title || snippet);
  const drawn = marker(onGlobe(place), { icon: pin(), title, interactive: hasNote, keyboard: hasNote });
  return hasNote ? drawn.bindPopup(() => note(place), { closeButton: false }) : drawn;
}

export function LeafletMap(props: MapProps) {
  const { latitude, longitude, markers, zoom = 10, radius, ownPosition, fitsMarkers } = props;
  const frame = useRef<HTMLDivElement>(null);
  const [leaflet, setLeaflet] = useState<Leaflet | null>(null);
  // Callers pass a new list at each drawing. The pins are made anew only if it differs, since that closes an open text
  // over a pin.
  const latest = useRef(markers);
  latest.current = markers;
  const contents = JSON.stringify(markers);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the map is drawn once, and moved afterwards
  useEffect(() => {
    const drawn = drawMap(frame.current!, {
      zoomControl: false,
      attributionControl: settings.mapTilesCredit !== '',
      scrollWheelZoom: false,
      dragging: matchMedia('(pointer: fine)').matches,
    });
    drawn.setView(onGlobe({ latitude, longitude }), zoom);
    drawn.attributionControl?.setPrefix(false);
    tileLayer(settings.mapTiles, { attribution: settings.mapTilesCredit, maxZoom: CLOSEST }).addTo(drawn);
    const observer = new ResizeObserver(() => drawn.invalidateSize());
    observer.observe(frame.current!);
    setLeaflet(drawn);
    return () => {
      observer.disconnect();
      // Leaflet's zooms fail when they end on a map that has gone.
      setTimeout(() => drawn.remove(), ZOOMING);
    };
  }, []);

  useEffect(() => {
    if (fitsMarkers && latest.current.length > 0) return;
    leaflet?.setView(onGlobe({ latitude, longitude }), leaflet.getZoom(), { animate: false });
  }, [leaflet, latitude, longitude, fitsMarkers]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: `contents` tells the markers apart
  useEffect(() => {
    if (!leaflet) return;
    const tap = (id: string) => latest.current.find((one) => one.id === id)?.onTap?.();
    const pins = latest.current.map((one) => pinOf({ ...one, onTap: one.onTap && (() => tap(one.id)) }));
    const layer = layerGroup(pins).addTo(leaflet);
    const showPins = () => leaflet.fitBounds(latLngBounds(pins.map((one) => one.getLatLng())), AROUND_PINS);
    if (fitsMarkers && pins.length > 0) {
      showPins();
      leaflet.on('resize', showPins);
    }
    return () => {
      layer.remove();
      leaflet.off('resize', showPins);
    };
  }, [leaflet, contents, fitsMarkers]);

  useEffect(() => {
    if (!leaflet || !radius) return;
    const area = circle(onGlobe({ latitude, longitude }), { radius, className: styles.area }).addTo(leaflet);
    return () => void area.remove();
  }, [leaflet, latitude, longitude, radius]);

  const { latitude: ownLatitude, longitude: ownLongitude } = ownPosition ?? {};
  useEffect(() => {
    if (!leaflet || ownLatitude === undefined || ownLongitude === undefined) return;
    const icon = divIcon({ className: styles.own, iconSize: [18, 18] });
    const dot = marker(onGlobe({ latitude: ownLatitude, longitude: ownLongitude }), {
      icon,
      interactive: false,
      keyboard: false,
    }).addTo(leaflet);
    return () => void dot.remove();
  }, [leaflet, ownLatitude, ownLongitude]);

  return (
    <>
      <section ref={frame} className={styles.map} aria-label={label('app_str_map', 'Map')} />
      <div className={styles.controls}>
        {ownPosition && (
          <IconButton
            name={label('app_str_my_location', 'My location')}
            onClick={() => leaflet?.panTo(onGlobe(ownPosition))}
          >
            <LocateFixed size={20} />
          </IconButton>
        )}
        <IconButton name={label('app_str_zoom_in', 'Zoom in')} onClick={() => leaflet?.zoomIn()}>
          <Plus size={22} />
        </IconButton>
        <IconButton name={label('app_str_zoom_out', 'Zoom out')} onClick={() => leaflet?.zoomOut()}>
          <Minus size={22} />
        </IconButton>
      </div>
    </>
  );
}
