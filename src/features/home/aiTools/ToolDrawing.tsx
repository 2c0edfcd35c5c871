import type { ReactElement } from 'react';
import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg';
import type { ToolId } from '@/base/tools';

const DRAWINGS: Record<ToolId, ReactElement> = {
  calorie_tracker: (
    <>
      <Circle cx="24" cy="26" r="18" fill="#fff" stroke="#FFD9A0" strokeWidth="2" />
      <Circle cx="24" cy="26" r="12.5" fill="#FFF3DE" />
      <Path d="M14 27c1-7 8-10 13-7 2 6-3 13-10 12-2-1-3-3-3-5z" fill="#5CC26B" />
      <Path d="M16 30c3-4 6-6 10-8" stroke="#2F9A45" strokeWidth="1.5" />
      <Circle cx="30" cy="30" r="5" fill="#FF7A59" />
      <Path d="M30 25.5c.5-1.5 1.5-2 2.6-2" stroke="#2F9A45" strokeWidth="1.6" />
      <Path
        d="M38 3c4 4 7 7 5.5 11.5a5.6 5.6 0 0 1-11 0C31.5 11 34 10 35 7.5c1 .8 1.5 1.5 1.7 2.5C38 8 38.5 6 38 3z"
        fill="#FF9812"
      />
      <Path d="M38 10.5c1.8 2 2.7 3.3 1.9 5.2a2.3 2.3 0 0 1-4 0c-.6-1.9 1.3-2.7 2.1-5.2z" fill="#FFE08A" />
    </>
  ),
  drink_water_reminder: (
    <>
      <Path d="M10 10h25l-3 31a4 4 0 0 1-4 3.5H17a4 4 0 0 1-4-3.5z" fill="#E6F5FF" stroke="#9AD4F8" strokeWidth="2" />
      <Path
        d="M11.8 21c4-3 7 2 11 0s7-2 10.7 0l-2 19.5a2.8 2.8 0 0 1-2.8 2.5H16.6a2.8 2.8 0 0 1-2.8-2.5z"
        fill="#3FB0F5"
      />
      <Circle cx="19" cy="31" r="1.7" fill="#fff" opacity=".7" />
      <Circle cx="26" cy="36" r="1.3" fill="#fff" opacity=".7" />
      <Circle cx="37" cy="13" r="9" fill="#FFB554" />
      <Path d="M37 8v5.4l3.3 2" stroke="#fff" strokeWidth="2.2" strokeLinejoin="round" />
    </>
  ),
  spiritual_wellness: (
    <>
      <Circle cx="24" cy="22" r="17" fill="#7C5CE0" />
      <Path d="M11 17a14.5 14.5 0 0 1 11-9" stroke="#B9A5FF" strokeWidth="2.6" />
      <Path d="M29 13a9.5 9.5 0 1 0 4 15 8 8 0 0 1-4-15z" fill="#FFE08A" />
      <Path d="m34 15 1 2.7 2.7 1-2.7 1-1 2.7-1-2.7-2.7-1 2.7-1z" fill="#fff" />
      <Path d="M13 38h22l3 5a1.5 1.5 0 0 1-1.3 2.2H11.3A1.5 1.5 0 0 1 10 43z" fill="#FFB554" />
      <Path d="M14 41.5h20" stroke="#E08A1E" strokeWidth="1.6" />
    </>
  ),
  air_quality_tracker: (
    <>
      <Circle cx="33" cy="15" r="9" fill="#FFC94D" />
      <Path d="M13 34a8.5 8.5 0 0 1 1-17 11 11 0 0 1 20.5 3A7.2 7.2 0 0 1 34 34z" fill="#A9DDF7" />
      <Path d="M13 34a8.5 8.5 0 0 1-2-16.7c1 6 6 10.7 13 10.7 7 0 9-2 15-3a7.2 7.2 0 0 1-5 9z" fill="#7CC7EF" />
      <Path d="M10 39.5h17M31 39.5h6M16 44.5h16" stroke="#5AC98A" strokeWidth="2.8" />
    </>
  ),
  baby_cry_analyzer: (
    <>
      <Circle cx="7.5" cy="27" r="4" fill="#F7BE94" />
      <Circle cx="36.5" cy="27" r="4" fill="#F7BE94" />
      <Circle cx="22" cy="26" r="15.5" fill="#FFD9B8" />
      <Path d="M22 10.5c-3 .3-4.5 3-2.5 4.7 1.8 1.4 4-.4 3-2" stroke="#9A6240" strokeWidth="2" />
      <Path d="M13 24c1.5-1.5 3.5-1.5 5 0M26 24c1.5-1.5 3.5-1.5 5 0" stroke="#6B4430" strokeWidth="2" />
      <Ellipse cx="22" cy="32.5" rx="4.5" ry="4" fill="#D95F5F" />
      <Path d="M19.5 35a3.6 3.6 0 0 1 5 0 4.2 4.2 0 0 1-5 0z" fill="#FFB3AE" />
      <Path d="M13.5 27.5c1.6 2.5 1.6 4.3 0 4.7-1.7-.4-1.7-2.2 0-4.7z" fill="#62B7F5" />
      <Path d="M39 11c2.5 2 3.5 4 3.5 7M36.5 15c1.3 1 1.9 2 2 3.6" stroke="#F2919A" strokeWidth="2.4" />
    </>
  ),
  period_tracker: (
    <>
      <Rect x="6" y="9" width="36" height="34" rx="7" fill="#fff" stroke="#FFC4D2" strokeWidth="2" />
      <Path d="M6 19v-3a7 7 0 0 1 7-7h22a7 7 0 0 1 7 7v3z" fill="#FF7D9C" />
      <Path d="M15 5v8M33 5v8" stroke="#C9406A" strokeWidth="3" />
      <Path d="M24 22c4.5 5.5 6.5 8 6.5 11a6.5 6.5 0 0 1-13 0c0-3 2-5.5 6.5-11z" fill="#F04A76" />
      <Path d="M21 33a3.2 3.2 0 0 0 3 3.2" stroke="#FFC4D2" strokeWidth="1.8" />
      <Circle cx="12" cy="27" r="1.7" fill="#FFC4D2" />
      <Circle cx="12" cy="35" r="1.7" fill="#FFC4D2" />
      <Circle cx="36" cy="27" r="1.7" fill="#FFC4D2" />
      <Circle cx="36" cy="35" r="1.7" fill="#FFC4D2" />
    </>
  ),
  ehr_analyzer: (
    <>
      <Rect x="8" y="7" width="27" height="36" rx="5" fill="#fff" stroke="#B8D6FF" strokeWidth="2" />
      <Rect x="15" y="3.5" width="13" height="7" rx="2.5" fill="#338BFF" />
      <Path d="M13 17h17M13 22h11" stroke="#C9DDF7" strokeWidth="2.4" />
      <Path d="M12.5 32h4l2-5 3.5 9 2-4h4" stroke="#21C65B" strokeWidth="2.2" strokeLinejoin="round" />
      <Path d="m39.5 40.5 5 5" stroke="#143866" strokeWidth="3.6" />
      <Circle cx="34.5" cy="34.5" r="7.5" fill="#E3F0FF" fillOpacity=".9" stroke="#338BFF" strokeWidth="2.6" />
    </>
  ),
  face_skin_scanner: (
    <>
      <Path d="M11 22c0-10 6-15 13-15s13 5 13 15c0 5 1 10 2 14H9c1-4 2-9 2-14z" fill="#6B4430" />
      <Path d="M20 34h8v6c0 2-8 2-8 0z" fill="#F7BE94" />
      <Path
        d="M14.5 22c0-3 1-5 3-6.5 4 2 9 2 12.5-.5 2.5 1.5 3.5 4 3.5 7 0 8-4 14-9.5 14s-9.5-6-9.5-14z"
        fill="#FFD9B8"
      />
      <Circle cx="20" cy="23.5" r="1.5" fill="#4A3328" />
      <Circle cx="28" cy="23.5" r="1.5" fill="#4A3328" />
      <Path d="M21 30c2 1.6 4 1.6 6 0" stroke="#D95F5F" strokeWidth="1.8" />
      <Path
        d="M4 12V8a4 4 0 0 1 4-4h4M36 4h4a4 4 0 0 1 4 4v4M44 36v4a4 4 0 0 1-4 4h-4M12 44H8a4 4 0 0 1-4-4v-4"
        stroke="#905DFF"
        strokeWidth="2.8"
      />
      <Path d="M7 27h34" stroke="#B98CFF" strokeWidth="2" opacity=".85" />
    </>
  ),
};

export const ToolDrawing = ({ id, size }: { id: ToolId; size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 48 48" fill="none" strokeLinecap="round" aria-hidden>
    {DRAWINGS[id]}
  </Svg>
);
