import type { ReactElement } from 'react';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

const ORANGE = '#FF5D12';
const BLUE = '#338BFF';
const AMBER = '#FFB812';
const TEAL = '#00B2BF';

const line = {
  stroke: '#fff',
  strokeWidth: 1.3,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
  fill: 'none',
} as const;

/** The icons by type of brand option, drawn on a grid of 14 x 15. */
const DRAWINGS: Record<string, ReactElement> = {
  up_and_coming_brand: (
    <>
      <Rect x="0.5" y="1" width="13" height="13" rx="3" fill={ORANGE} />
      <Path d="m3.5 10 2.5-2.7 2 1.7L11 5.3M8.5 5H11v2.5" {...line} />
    </>
  ),
  easy_to_get_to: (
    <>
      <Rect x="2" y="1" width="10" height="10.5" rx="2.5" fill={BLUE} />
      <Path d="m3.5 14 1.5-2m5.5 2L9 12" stroke={BLUE} strokeWidth="1.3" strokeLinecap="round" />
      <Rect x="3.7" y="3.2" width="6.6" height="3.3" rx="0.8" fill="#fff" />
      <Circle cx="4.8" cy="9" r="0.9" fill="#fff" />
      <Circle cx="9.2" cy="9" r="0.9" fill="#fff" />
    </>
  ),
  famous_doctors: <Path d="m7 1 1.9 3.9 4.3.6-3.1 3 .7 4.3L7 10.8l-3.8 2 .7-4.3-3.1-3 4.3-.6z" fill={AMBER} />,
  doctor_at_clinic: (
    <>
      <Path d="M1 7 7 1.5 13 7v6.5H1z" fill={TEAL} stroke={TEAL} strokeLinejoin="round" />
      <Rect x="5.3" y="8.5" width="3.4" height="5" rx="0.6" fill="#fff" />
    </>
  ),
  celebrity_customers: (
    <>
      <Path d="m1 4 3 2.5L7 2l3 4.5L13 4l-1.3 8.5H2.3z" fill={AMBER} stroke={AMBER} strokeLinejoin="round" />
      <Circle cx="7" cy="9" r="1.3" fill="#fff" />
    </>
  ),
  parking: (
    <>
      <Path d="M7 14.5S12.5 9.7 12.5 6a5.5 5.5 0 0 0-11 0C1.5 9.7 7 14.5 7 14.5z" fill={BLUE} />
      <Path d="M5.7 9V3.7h1.7a1.6 1.6 0 0 1 0 3.2H5.7" {...line} />
    </>
  ),
  users_voice: (
    <Path
      d="M1 7h2.5v6.5H1zM4.5 7 7 1.5c1.3 0 1.9.9 1.6 2.1L8.1 5.5h3.6c.9 0 1.5.8 1.3 1.7l-1.1 5c-.2.8-.8 1.3-1.6 1.3H4.5z"
      fill={AMBER}
    />
  ),
  new_branch_opening: (
    <>
      <Path d="M7 14V7" stroke={ORANGE} strokeWidth="1.5" strokeLinecap="round" />
      <Path d="M7 8.5C3.5 8.5 1.5 6.5 1.5 3 5 3 7 5 7 8.5zM7 7c0-3.5 2-5 5.5-5 0 3.5-2 5-5.5 5z" fill={ORANGE} />
    </>
  ),
  new_technologies: (
    <>
      <Path d="M7 1a4.7 4.7 0 0 0-2.5 8.7V11.5h5V9.7A4.7 4.7 0 0 0 7 1z" fill={ORANGE} />
      <Path d="M5 13.2h4" stroke={ORANGE} strokeWidth="1.5" strokeLinecap="round" />
      <Path d="M7.7 3.5 6 5.7h2L6.5 8" {...line} />
    </>
  ),
  closes: (
    <>
      <Path d="M4 7V4.7a3 3 0 0 1 6 0V7" stroke={BLUE} strokeWidth="1.5" fill="none" />
      <Rect x="2" y="6.5" width="10" height="7.5" rx="1.8" fill={BLUE} />
      <Path d="M7 9v2.3" {...line} />
    </>
  ),
  no_upsell_tactics: (
    <>
      <Path d="M7 1 12.5 3v4.5c0 3.3-2.2 5.6-5.5 6.8-3.3-1.2-5.5-3.5-5.5-6.8V3z" fill={TEAL} />
      <Path d="m4.6 7.5 1.8 1.8 3.2-3.5" {...line} />
    </>
  ),
  // Spelled as the marketplace sends it.
  quic_queue: (
    <>
      <Circle cx="7" cy="7.5" r="6" fill={BLUE} />
      <Path d="M7 4.2v3.5l2.2 1.4" {...line} />
    </>
  ),
  female_doctor: (
    <>
      <Path d="M3.7 8.5C2.5 4.5 4 1.2 7 1.2s4.5 3.3 3.3 7.3z" fill={TEAL} />
      <Path d="M1.5 14c0-3 2.3-4.5 5.5-4.5s5.5 1.5 5.5 4.5z" fill={TEAL} />
      <Circle cx="7" cy="5.5" r="2" fill="#fff" />
    </>
  ),
  medical_certificate: (
    <>
      <Rect x="0.5" y="2.5" width="13" height="10" rx="2" fill={TEAL} />
      <Circle cx="4.3" cy="6" r="1.3" fill="#fff" />
      <Path d="M2.5 10c0-2 3.6-2 3.6 0zM8.2 6h3m-3 3h3" {...line} />
    </>
  ),
};

/** Draws nothing for an unknown type. */
export const BrandOptionIcon = ({ type }: { type: string }) =>
  DRAWINGS[type] ? (
    <Svg width={17} height={18} viewBox="0 0 14 15" aria-hidden>
      {DRAWINGS[type]}
    </Svg>
  ) : null;
