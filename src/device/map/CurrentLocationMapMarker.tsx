import Svg, { Circle, Path } from 'react-native-svg';
import { MapPin } from '@/platform/map/MapPin';

type Props = { latitude: number; longitude: number };

export const CurrentLocationMapMarker = ({ latitude, longitude }: Props) => (
  <MapPin latitude={latitude} longitude={longitude} anchor={{ x: 0.5, y: 1 }}>
    <Svg width={24} height={29} viewBox="0 0 24 29" fill="none" aria-hidden>
      <Path
        d="M22.500 12.300C22.500 20 12 27.800 12 27.800S1.500 20 1.500 12.300a10.500 10.500 0 0 1 21 0z"
        fill="#FF5D12"
        stroke="#FFFFFF"
        strokeWidth={1.667}
        strokeLinejoin="round"
      />
      <Circle cx={12} cy={12.5} r={4.17} fill="#FFFFFF" />
    </Svg>
  </MapPin>
);
