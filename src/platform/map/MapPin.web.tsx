import { marker as createMarker, divIcon } from 'leaflet';
import { use, useEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { MapContext } from './MapContext';
import type { MapPinProps } from './types';

export const MapPin = ({ latitude, longitude, anchor, zIndex = 0, label, onPress, children }: MapPinProps) => {
  const map = use(MapContext);
  const [place, setPlace] = useState<HTMLElement>();

  useEffect(() => {
    if (!map) return;
    const icon = divIcon({ className: '', iconSize: [0, 0] });
    const marker = createMarker([latitude, longitude], { icon, keyboard: false, zIndexOffset: zIndex }).addTo(map);
    setPlace(marker.getElement());
    return () => {
      marker.remove();
    };
  }, [map, latitude, longitude, zIndex]);

  if (!place) return null;
  const shift = { position: 'absolute', transform: `translate(${-100 * anchor.x}%, ${-100 * anchor.y}%)` } as const;
  return createPortal(
    onPress ? (
      <button
        type="button"
        aria-label={label}
        style={{ ...shift, padding: 0, border: 0, background: 'none', cursor: 'pointer' }}
        onClick={onPress}
      >
        {children}
      </button>
    ) : (
      <div style={shift}>{children}</div>
    ),
    place,
  );
};
