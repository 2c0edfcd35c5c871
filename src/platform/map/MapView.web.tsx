import { map as createMap, type Map as Leaflet, type LeafletMouseEvent, latLngBounds, tileLayer } from 'leaflet';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { reportError } from '../errorReports/reportError';
import { checkPermission } from '../permissions/permissions';
import { getPosition } from '../position/position';
import type { Position } from '../position/types';
import { MapContext } from './MapContext';
import { MapPin } from './MapPin';
import type { MapViewProps, Region } from './types';

/** The parts of Leaflet's own stylesheet that are needed here. */
const STYLE = `
.leaflet-container { position: absolute; inset: 0; overflow: hidden; z-index: 0; background: #f5f5f5; touch-action: none; }
.leaflet-container * { box-sizing: border-box; }
.leaflet-pane, .leaflet-tile, .leaflet-tile-container, .leaflet-marker-icon, .leaflet-zoom-box, .leaflet-layer { position: absolute; left: 0; top: 0; }
.leaflet-tile { width: 256px; height: 256px; visibility: hidden; user-select: none; }
.leaflet-tile-loaded { visibility: inherit; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1); }
.leaflet-pan-anim .leaflet-tile, .leaflet-zoom-anim .leaflet-tile { transition: none; }
.leaflet-tile-pane { z-index: 200; }
.leaflet-overlay-pane { z-index: 400; }
.leaflet-overlay-pane svg { position: absolute; left: 0; top: 0; pointer-events: none; }
.leaflet-marker-pane { z-index: 600; }
`;

const STILL = {
  dragging: false,
  touchZoom: false,
  scrollWheelZoom: false,
  boxZoom: false,
  keyboard: false,
};

const boundsOf = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region) =>
  latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  );

const regionOf = (map: Leaflet): Region => {
  const { lat, lng } = map.getCenter();
  const bounds = map.getBounds();
  return {
    latitude: lat,
    longitude: lng,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
};

const dotStyle = {
  width: 20,
  height: 20,
  border: '4px solid #fff',
  borderRadius: 10,
  background: '#338bff',
  boxShadow: '0 1px 4px rgba(39, 40, 41, 0.3)',
};

/** A phone's map draws this dot itself. */
const UserDot = () => {
  const [position, setPosition] = useState<Position>();
  useEffect(() => {
    const find = async () => {
      if ((await checkPermission('location')) !== 'granted') return;
      setPosition(await getPosition({ timeoutMs: 10_000, maximumAgeMs: 60_000 }));
    };
    find().catch(reportError);
  }, []);
  return (
    position && (
      <MapPin {...position} anchor={{ x: 0.5, y: 0.5 }} zIndex={-1000}>
        <div style={dotStyle} />
      </MapPin>
    )
  );
};

export const MapView = ({
  initialRegion,
  onRegionChangeComplete,
  onPress,
  isStill = false,
  isSatellite = false,
  showsUserLocation = false,
  children,
  ref,
}: MapViewProps) => {
  const element = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<Leaflet>();
  /** Set while the app moves the map. The timer ends a move that changes nothing, for which there is no `moveend`. */
  const ownMove = useRef<ReturnType<typeof setTimeout>>(undefined);

  const endMove = useEffectEvent((at: Leaflet) => {
    const isOwn = ownMove.current !== undefined;
    clearTimeout(ownMove.current);
    ownMove.current = undefined;
    onRegionChangeComplete?.(regionOf(at), !isOwn);
  });
  const press = useEffectEvent(({ originalEvent: { target } }: LeafletMouseEvent) => {
    const isOnPin = target instanceof Element && target.closest('button') !== null;
    if (!isOnPin) onPress?.();
  });
  const start = useEffectEvent((at: Leaflet) => at.fitBounds(boundsOf(initialRegion), { animate: false }));

  useEffect(() => {
    if (!element.current) return;
    const created = createMap(element.current, {
      zoomControl: false,
      attributionControl: false,
      doubleClickZoom: false,
      zoomSnap: 0.25,
      ...(isStill && STILL),
    });
    tileLayer(`/${isSatellite ? 'satellite' : 'tiles'}/{z}/{x}/{y}.svg`, { maxNativeZoom: 18, maxZoom: 19 }).addTo(
      created,
    );
    const follow = () => endMove(created);
    const show = () => {
      created.off('moveend', follow);
      created.invalidateSize({ pan: false });
      start(created);
      created.on('moveend', follow);
    };
    show();
    // Covered by another page, the map has no size yet.
    let hasSize = element.current.clientWidth > 0;
    const sizes = new ResizeObserver(([entry]) => {
      if (hasSize || !entry?.contentRect.width) return;
      hasSize = true;
      show();
    });
    sizes.observe(element.current);
    created.on('click', (event) => press(event));
    setMap(created);
    return () => {
      clearTimeout(ownMove.current);
      sizes.disconnect();
      created.remove();
    };
  }, []);

  useImperativeHandle(ref, () => ({
    animateToRegion: (region, duration = 500) => {
      if (!map) return;
      clearTimeout(ownMove.current);
      ownMove.current = setTimeout(() => endMove(map), duration + 200);
      map.flyToBounds(boundsOf(region), { duration: duration / 1000 });
    },
  }));

  return (
    <MapContext value={map}>
      <style>{STYLE}</style>
      <div ref={element} style={isStill ? { touchAction: 'auto' } : undefined} />
      {map && showsUserLocation && <UserDot />}
      {map && children}
    </MapContext>
  );
};
