import { marker as createMarker, divIcon, type Handler, type Map as Leaflet, type Marker } from 'leaflet';
import { use, useEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { MapContext } from './MapContext';
import type { MapPinProps } from './types';

/** The package's types leave `moved` out. */
const isDragged = ({ dragging }: Leaflet) => (dragging as Handler & { moved: () => boolean }).moved();

export const MapPin = ({ latitude, longitude, anchor, zIndex = 0, label, onPress, children }: MapPinProps) => {
  const map = use(MapContext);
  const [marker, setMarker] = useState<Marker>();

  useEffect(() => {
    if (!map) return;
    const icon = divIcon({ className: '', iconSize: [0, 0] });
    const created = createMarker([latitude, longitude], { icon, keyboard: false }).addTo(map);
    setMarker(created);
    return () => {
      created.remove();
    };
  }, [map, latitude, longitude]);

  useEffect(() => {
    marker?.setZIndexOffset(zIndex);
  }, [marker, zIndex]);

  const place = marker?.getElement();
  if (!place) return null;
  // A drag that starts on a pin moves the map and is no press. `detail` is 0 for a press by keyboard.
  const press = ({ detail }: { detail: number }) => {
    if (detail === 0 || !(map && isDragged(map))) onPress?.();
  };
  const shift = { position: 'absolute', transform: `translate(${-100 * anchor.x}%, ${-100 * anchor.y}%)` } as const;
  return createPortal(
    label ? (
      <button
        type="button"
        aria-label={label}
        aria-disabled={!onPress}
        style={{ ...shift, padding: 0, border: 0, background: 'none', cursor: onPress ? 'pointer' : undefined }}
        onClick={press}
      >
        {children}
      </button>
    ) : (
      <div style={shift}>{children}</div>
    ),
    place,
  );
};
