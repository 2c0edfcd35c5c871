import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg';

/** A clinic's shop front, with the phone that pays there. */
export const ClinicPicture = () => (
  <Svg width={120} height={90} viewBox="0 0 120 90" fill="none" aria-hidden>
    <Circle cx="60" cy="42" r="40" fill="#EBF4FF" />
    <Ellipse cx="60" cy="84" rx="44" ry="4" fill="#D8E2E6" />
    <Rect x="20" y="30" width="70" height="52" rx="4" fill="#fff" stroke="#BFD9F5" strokeWidth="2" />
    <Path
      d="M16 20h78l4 14a8 8 0 0 1-15.6 0 8 8 0 0 1-15.6 0 8 8 0 0 1-15.6 0 8 8 0 0 1-15.6 0 8 8 0 0 1-15.6 0z"
      fill="#338BFF"
    />
    <Path d="M32 20h15l-1 15a8 8 0 0 1-15 0zM63 20h15l3 14a8 8 0 0 1-15.6 0z" fill="#A8D3FF" />
    <Rect x="28" y="50" width="20" height="32" rx="2" fill="#A8D3FF" />
    <Circle cx="44" cy="67" r="1.5" fill="#143866" />
    <Rect x="54" y="50" width="28" height="20" rx="2" fill="#DDF0FF" />
    <Path d="M68 54v12M62 60h12" stroke="#51C7FE" strokeWidth="3.5" strokeLinecap="round" />
    <Rect x="84" y="44" width="24" height="40" rx="5" fill="#143866" />
    <Rect x="87" y="49" width="18" height="28" rx="2" fill="#fff" />
    <Circle cx="96" cy="60" r="6" fill="#3CC47C" />
    <Path d="m93 60 2.2 2.2 4-4.2" stroke="#fff" strokeWidth="1.8" strokeLinecap="round" strokeLinejoin="round" />
    <Path d="M90 71h12" stroke="#BFD9F5" strokeWidth="2" strokeLinecap="round" />
  </Svg>
);
