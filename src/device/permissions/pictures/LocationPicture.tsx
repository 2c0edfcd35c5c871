import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { SvgGradient } from '@/elements/pictures/SvgGradient';

const Clinic = ({ x, y }: { x: number; y: number }) => (
  <G>
    <Circle cx={x} cy={y} r="15" fill="#fff" />
    <Circle cx={x} cy={y} r="11" fill="#00B2BF" />
    <Path d={`M${x - 5} ${y}h10M${x} ${y - 5}v10`} stroke="#fff" strokeWidth="3" strokeLinecap="round" />
  </G>
);

/** A city map with clinics around a pin. */
export const LocationPicture = () => (
  <Svg width="100%" height="100%" viewBox="0 0 390 208" preserveAspectRatio="xMidYMid slice" fill="none" aria-hidden>
    <SvgGradient id="location-pin" from="#51C7FE" to="#338BFF" />
    <Rect width="390" height="208" fill="#E4EFF8" />
    <Path d="M-10 150C60 120 90 190 160 176s110-60 240-40v90H-10Z" fill="#B5DDF9" />
    <Rect x="22" y="20" width="74" height="44" rx="8" fill="#CFEBD3" />
    <Rect x="290" y="26" width="84" height="52" rx="8" fill="#CFEBD3" />
    <Path
      d="M-10 92h410M118-10v150M268-10v140M-10 20 118 92M268 92l130 52"
      stroke="#fff"
      strokeWidth="12"
      strokeLinecap="round"
    />
    <Path d="M40-10v102M196-10v102M340 92v-102" stroke="#fff" strokeWidth="6" />
    <Clinic x={72} y={104} />
    <Clinic x={318} y={92} />
    <Clinic x={262} y={40} />

    <Circle cx="195" cy="150" r="46" fill="#338BFF" opacity="0.14" />
    <Ellipse cx="195" cy="152" rx="20" ry="7" fill="#16304F" opacity="0.22" />
    <Path
      d="M195 44c-23 0-40 17.5-40 39.5C155 113 195 150 195 150s40-37 40-66.5C235 61.5 218 44 195 44Z"
      fill="url(#location-pin)"
      stroke="#fff"
      strokeWidth="5"
      strokeLinejoin="round"
    />
    <Circle cx="195" cy="84" r="15" fill="#fff" />
  </Svg>
);
