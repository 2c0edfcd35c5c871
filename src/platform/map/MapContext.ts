import type { Map as Leaflet } from 'leaflet';
import { createContext } from 'react';

/** The browser's map, for the pins on it. */
export const MapContext = createContext<Leaflet | undefined>(undefined);
