import type { ReactElement } from 'react';
import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

const DRAWINGS = {
  health_checkup: (
    <>
      <Rect x="33" y="22" width="64" height="84" rx="11" fill="#fff" stroke="#BBD6F8" strokeWidth="2" />
      <Rect x="51" y="14" width="28" height="15" rx="6" fill="#338BFF" />
      <Circle cx="65" cy="21.5" r="3" fill="#fff" />
      <Path d="M46 46l3.5 3.5 6-7M46 62l3.5 3.5 6-7" stroke="#21C65B" strokeWidth="3.4" strokeLinejoin="round" />
      <Path d="M63 46h22M63 62h16" stroke="#D5E4F6" strokeWidth="4.4" />
      <Path
        d="M79 112c-17-10-22-18-20-26 2-7 12-9 17-1 1 1 2 3 3 5 1-2 2-4 3-5 5-8 15-6 17 1 2 8-3 16-20 26z"
        fill="#F2607D"
      />
      <Path d="M63 95h8l4-7 6 13 4-8h9" stroke="#fff" strokeWidth="2.8" strokeLinejoin="round" />
    </>
  ),
  dental_cleaning: (
    <>
      <Path
        d="M62 33c9-8 33-7 31 17-1 14-5 17-7 31-2 13-4 25-10 25-7 0-4-25-14-25s-7 25-14 25c-6 0-8-12-10-25-2-14-6-17-7-31-2-24 22-25 31-17z"
        fill="#fff"
        stroke="#A8DCE3"
        strokeWidth="2.4"
      />
      <Path d="M41 46c1-6 5-9 11-9" stroke="#D8F2F4" strokeWidth="5" />
      <G transform="rotate(38 92 76)">
        <Rect x="88" y="50" width="9" height="60" rx="4.5" fill="#2FB7C4" />
        <Rect x="80" y="38" width="9" height="22" rx="2" fill="#EAFBFC" stroke="#A8DCE3" />
        <Rect x="88" y="36" width="9" height="26" rx="4" fill="#1E9AA8" />
      </G>
      <Path d="M99 22l2.6 7.4L109 32l-7.4 2.6L99 42l-2.6-7.4L89 32l7.4-2.6z" fill="#FFC94D" />
      <Path d="M24 72l1.6 4.4L30 78l-4.4 1.6L24 84l-1.6-4.4L18 78l4.4-1.6z" fill="#FFC94D" />
    </>
  ),
  vaccination: (
    <>
      <Path d="M62 20l32 11v26c0 23-15 38-32 47-17-9-32-24-32-47V31z" fill="#8F74E0" />
      <Path d="M62 20l32 11v26c0 23-15 38-32 47z" fill="#7A5DD3" />
      <Path d="M62 44v30M47 59h30" stroke="#fff" strokeWidth="9" />
      <G transform="rotate(45 90 84)">
        <Rect x="82" y="60" width="17" height="38" rx="4" fill="#fff" stroke="#C9B8FB" strokeWidth="2" />
        <Rect x="84.5" y="76" width="12" height="20" rx="2.5" fill="#5AD0C0" />
        <Path d="M90.5 98v18" stroke="#8A97A6" strokeWidth="2.2" />
        <Path d="M90.5 60V47M83 47h15M79 60h23" stroke="#7A5DD3" strokeWidth="3.6" />
      </G>
    </>
  ),
} satisfies Record<string, ReactElement>;

type Props = { service: keyof typeof DRAWINGS; size: number };

export const StorePicture = ({ service, size }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 130 130" fill="none" strokeLinecap="round" aria-hidden>
    <Ellipse cx="65" cy="117" rx="36" ry="5" fill="#143866" fillOpacity="0.12" />
    {DRAWINGS[service]}
  </Svg>
);
