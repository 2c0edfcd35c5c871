import { circle } from 'leaflet';
import { use, useEffect } from 'react';
import { MapContext } from './MapContext';
import type { MapCircleProps } from './types';

export const MapCircle = ({ latitude, longitude, radius, color, fill }: MapCircleProps) => {
  const map = use(MapContext);
  useEffect(() => {
    if (!map) return;
    const look = { color, weight: 1.5, fillColor: fill, fillOpacity: 1, interactive: false };
    const created = circle([latitude, longitude], { radius, ...look }).addTo(map);
    return () => {
      created.remove();
    };
  }, [map, latitude, longitude, radius, color, fill]);
  return null;
};
