import Svg, { Circle, Path, Rect } from 'react-native-svg';

const DRAWINGS = {
  addLog: (
    <>
      <Rect x="9" y="8" width="40" height="48" rx="7" fill="#fff" stroke="#FFC2D6" strokeWidth="2.5" />
      <Path d="M9 20v-5a7 7 0 0 1 7-7h26a7 7 0 0 1 7 7v5z" fill="#FF6B9D" />
      <Path d="M20 4v8M38 4v8" stroke="#B93A6B" strokeWidth="4" strokeLinecap="round" />
      <Path d="M17 29h24M17 37h16" stroke="#E3D3DA" strokeWidth="3" strokeLinecap="round" />
      <Circle cx="45" cy="46" r="13" fill="#338BFF" />
      <Path d="M45 40v12M39 46h12" stroke="#fff" strokeWidth="3.4" strokeLinecap="round" />
    </>
  ),
  settings: (
    <>
      <Rect x="7" y="12" width="50" height="10" rx="5" fill="#D6E6FA" />
      <Rect x="7" y="27" width="50" height="10" rx="5" fill="#D6E6FA" />
      <Rect x="7" y="42" width="50" height="10" rx="5" fill="#D6E6FA" />
      <Path d="M12 17h26M12 32h10M12 47h30" stroke="#7FB2F5" strokeWidth="10" strokeLinecap="round" />
      <Circle cx="42" cy="17" r="8" fill="#338BFF" stroke="#fff" strokeWidth="3" />
      <Circle cx="24" cy="32" r="8" fill="#FF6B9D" stroke="#fff" strokeWidth="3" />
      <Circle cx="45" cy="47" r="8" fill="#338BFF" stroke="#fff" strokeWidth="3" />
    </>
  ),
  analyzeDischarge: (
    <>
      <Path d="M29 5c9 12 17 20 17 30a17 17 0 0 1-34 0C12 25 20 17 29 5z" fill="#A9DDF7" />
      <Path d="M29 17c5 7 9 12 9 18a9 9 0 0 1-9 9" stroke="#fff" strokeWidth="3.4" strokeLinecap="round" fill="none" />
      <Circle cx="42" cy="42" r="12" fill="#fff" fillOpacity=".85" stroke="#905DFF" strokeWidth="4" />
      <Path d="m51 51 8 8" stroke="#905DFF" strokeWidth="6" strokeLinecap="round" />
      <Path
        d="m36.5 42 4 4 7-8"
        stroke="#0ECC4A"
        strokeWidth="3.2"
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </>
  ),
  assistant: (
    <>
      <Path d="M14 8h36a8 8 0 0 1 8 8v24a8 8 0 0 1-8 8H30L18 58V48h-4a8 8 0 0 1-8-8V16a8 8 0 0 1 8-8z" fill="#905DFF" />
      <Path
        d="M32 39c-9-6-13-10-13-15.500a6.800 6.800 0 0 1 13-3 6.800 6.800 0 0 1 13 3C45 29 41 33 32 39z"
        fill="#fff"
      />
      <Path
        d="M23 27h5l2.500-5 4 9 2-4H41"
        stroke="#FF6B9D"
        strokeWidth="2.4"
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </>
  ),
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

export type TrackerDrawingName = keyof typeof DRAWINGS;

export const TrackerDrawing = ({ name, size }: { name: TrackerDrawingName; size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 64 64" fill="none" aria-hidden>
    {DRAWINGS[name]}
  </Svg>
);
