const rule = (featureType: string | undefined, elementType: string, styler: Record<string, string>) => ({
  ...(featureType && { featureType }),
  elementType,
  stylers: [styler],
});

const GEOMETRY = 'geometry';
const LETTERS = 'labels.text.fill';

/** A quiet grey map, on which the pins stand out. */
export const mapStyle = [
  rule(undefined, GEOMETRY, { color: '#f5f5f5' }),
  rule(undefined, 'labels.icon', { visibility: 'off' }),
  rule(undefined, LETTERS, { color: '#616161' }),
  rule(undefined, 'labels.text.stroke', { color: '#f5f5f5' }),
  rule('administrative.land_parcel', LETTERS, { color: '#bdbdbd' }),
  rule('poi', GEOMETRY, { color: '#eeeeee' }),
  rule('poi', LETTERS, { color: '#757575' }),
  rule('poi.park', GEOMETRY, { color: '#e5e5e5' }),
  rule('poi.park', LETTERS, { color: '#9e9e9e' }),
  rule('road', GEOMETRY, { color: '#ffffff' }),
  rule('road.arterial', LETTERS, { color: '#757575' }),
  rule('road.highway', GEOMETRY, { color: '#dadada' }),
  rule('road.highway', LETTERS, { color: '#616161' }),
  rule('road.local', LETTERS, { color: '#9e9e9e' }),
  rule('transit.line', GEOMETRY, { color: '#e5e5e5' }),
  rule('transit.station', GEOMETRY, { color: '#eeeeee' }),
  rule('water', GEOMETRY, { color: '#c9c9c9' }),
  rule('water', LETTERS, { color: '#9e9e9e' }),
];
