import type { Map as Leaflet } from 'leaflet';
import { createContext } from 'react';

/** The Leaflet map, for the pins inside it. */
export const MapContext = createContext<Leaflet | undefined>(undefined);
