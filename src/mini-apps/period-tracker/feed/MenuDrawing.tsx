import type { ReactElement } from 'react';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

export type MenuDrawingName = 'addLog' | 'settings' | 'analyzeDischarge' | 'assistant';

const DRAWINGS: Record<MenuDrawingName, ReactElement> = {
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
};

export const MenuDrawing = ({ name, size }: { name: MenuDrawingName; size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 64 64" fill="none" aria-hidden>
    {DRAWINGS[name]}
  </Svg>
);
