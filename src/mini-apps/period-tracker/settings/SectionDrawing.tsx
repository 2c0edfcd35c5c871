import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { SECTION_PICTURE } from '@/health/settings/SettingsSection';

const DRAWINGS = {
  chip: (
    <>
      <Path
        d="M22 5v54M32 5v54M42 5v54M5 22h54M5 32h54M5 42h54"
        stroke="#B9A3F2"
        strokeWidth="3.4"
        strokeLinecap="round"
      />
      <Rect x="12" y="12" width="40" height="40" rx="8" fill="#905DFF" />
      <Rect x="20" y="20" width="24" height="24" rx="5" fill="#fff" fillOpacity=".9" />
      <Path d="M32 24l2.400 5.600L40 32l-5.600 2.400L32 40l-2.400-5.600L24 32l5.600-2.400z" fill="#FF6B9D" />
    </>
  ),
  phone: (
    <>
      <Rect x="15" y="4" width="34" height="56" rx="8" fill="#2F4B66" />
      <Rect x="19" y="9" width="26" height="46" rx="4" fill="#EAF3FF" />
      <Path d="M32 20a8 8 0 0 1 8 8v5l3 4H21l3-4v-5a8 8 0 0 1 8-8z" fill="#338BFF" />
      <Circle cx="32" cy="40" r="3" fill="#338BFF" />
      <Circle cx="42" cy="18" r="6" fill="#FF6B9D" stroke="#fff" strokeWidth="2" />
    </>
  ),
  letter: (
    <>
      <Rect x="5" y="14" width="50" height="36" rx="6" fill="#D6E6FA" />
      <Path d="m7 18 23 18 23-18" stroke="#7FB2F5" strokeWidth="4" strokeLinejoin="round" fill="none" />
      <Path d="m36 49 19-19 7 7-19 19-9 2z" fill="#FFB23F" stroke="#fff" strokeWidth="2" strokeLinejoin="round" />
    </>
  ),
  folder: (
    <>
      <Path d="M6 16a5 5 0 0 1 5-5h13l6 7h23a5 5 0 0 1 5 5v5H6z" fill="#E89B2C" />
      <Rect x="6" y="22" width="52" height="32" rx="5" fill="#FFC75F" />
      <Path
        d="M32 28v15M25 37l7 7 7-7"
        stroke="#fff"
        strokeWidth="4"
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </>
  ),
  warning: (
    <>
      <Path d="M18 42V30a14 14 0 0 1 28 0v12z" fill="#F44336" />
      <Path d="M26 32a6 6 0 0 1 6-6" stroke="#fff" strokeWidth="3.4" strokeLinecap="round" fill="none" />
      <Rect x="11" y="42" width="42" height="11" rx="4" fill="#2F4B66" />
      <Path d="M32 4v6M12 10l4 5M52 10l-4 5M4 26h6M54 26h6" stroke="#FF9800" strokeWidth="4" strokeLinecap="round" />
    </>
  ),
};

export const SectionDrawing = ({ name }: { name: keyof typeof DRAWINGS }) => (
  <Svg width={SECTION_PICTURE} height={SECTION_PICTURE} viewBox="0 0 64 64" fill="none" aria-hidden>
    {DRAWINGS[name]}
  </Svg>
);
