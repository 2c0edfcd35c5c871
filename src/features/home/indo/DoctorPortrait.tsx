import type { ReactElement } from 'react';
import Svg, { Circle, ClipPath, Defs, Ellipse, G, Path, Rect } from 'react-native-svg';
import type { SpecialistId } from '@/base/specialists';

type Look = {
  backdrop: string;
  skin: string;
  shirt: string;
  /** Drawn behind the head. */
  behind?: ReactElement;
  /** Drawn over the head. */
  before: ReactElement;
};

const LOOKS: Record<SpecialistId, Look> = {
  general_health: {
    backdrop: '#DCEBFF',
    skin: '#F2C39B',
    shirt: '#5B8DEF',
    before: (
      <>
        <Path
          d="M27 32c-2-13 5-19 13.5-19C50 13 55 19 53 32c-.8-4-2.5-7-5-8.5-6 1.5-12 .5-16-1.5-3 2-4.5 5-5 10z"
          fill="#3A2A22"
        />
        <Circle cx="34.7" cy="34" r="4.3" stroke="#4A5A6A" strokeWidth="1.3" />
        <Circle cx="45.3" cy="34" r="4.3" stroke="#4A5A6A" strokeWidth="1.3" />
        <Path d="M39 33.5h2" stroke="#4A5A6A" strokeWidth="1.3" />
      </>
    ),
  },
  female_sexual_health: {
    backdrop: '#FFE3EC',
    skin: '#F6CBA6',
    shirt: '#E58AA8',
    before: (
      <Path
        fillRule="evenodd"
        d="M40 11c-14 0-19.5 10-19 22 .3 10-2 19-6 26 13 7 37 7 50 0-4-7-6.3-16-6-26 .5-12-5-22-19-22zm0 9.5c7 0 11 5 11 13S46.5 48 40 48s-11-6.5-11-14.5 4-13 11-13z"
        fill="#C95E86"
      />
    ),
  },
  skin_health: {
    backdrop: '#FFEFD9',
    skin: '#FAD4B4',
    shirt: '#F0A25B',
    behind: (
      <Path d="M40 11c-14 0-18 10-17.5 23 .3 9-1.5 17-4 24h43c-2.5-7-4.3-15-4-24C58 21 54 11 40 11z" fill="#5A3524" />
    ),
    before: <Path d="M26.5 34c-1-9 3-15 10-17.5 2 6 9 10.5 17 12C53 18 48 13 40 13s-15 7-13.5 21z" fill="#6B4030" />,
  },
  mental_wellness: {
    backdrop: '#DDF5EC',
    skin: '#E3AC80',
    shirt: '#4BA58C',
    before: (
      <>
        <Path d="M27 31c-1-12 5-17.5 13-17.5S54 19 53 31c-1.5-5-3-7-5-8-5 1-11 1-16 0-2 1-3.5 3-5 8z" fill="#2B221D" />
        <Path
          d="M27.3 36c.7 8.5 5 13.5 12.7 13.5S52 44.5 52.7 36c-1.5 2.5-3 3.5-5 3.5-4-2-11.4-2-15.4 0-2 0-3.5-1-5-3.5z"
          fill="#3A2E27"
        />
        <Path d="M36.5 42.5c2 1.5 5 1.5 7 0" stroke="#F3C9B4" strokeWidth="1.6" strokeLinecap="round" />
      </>
    ),
  },
  nutrition_weight: {
    backdrop: '#E6F6D8',
    skin: '#F2C39B',
    shirt: '#7DB84B',
    behind: <Circle cx="40" cy="11.5" r="6.5" fill="#40291F" />,
    before: (
      <Path d="M26.8 32c-1-11 4.5-17 13.2-17s14.2 6 13.2 17c-2-5-4.5-8.5-7.2-10-4.5 4-13 4-19.2 10z" fill="#4D3226" />
    ),
  },
  pediatrics: {
    backdrop: '#EAE2FF',
    skin: '#FAD4B4',
    shirt: '#8F74E0',
    behind: (
      <Path
        d="M40 11.5c-14 0-18 9.5-17.5 21 .3 6.5.8 10 3 13.5h29c2.2-3.5 2.7-7 3-13.5.5-11.5-3.5-21-17.5-21z"
        fill="#26201F"
      />
    ),
    before: <Path d="M26.5 31c0-11 5-16.5 13.5-16.5S53.5 20 53.5 31c-8.5-4-18.5-4-27 0z" fill="#352C2A" />,
  },
};

/** In the order in which the home shows them. */
export const DOCTORS = Object.keys(LOOKS) as SpecialistId[];

type Props = { doctor: SpecialistId; size: number };

export const DoctorPortrait = ({ doctor, size }: Props) => {
  const { backdrop, skin, shirt, behind, before } = LOOKS[doctor];
  return (
    <Svg width={size} height={size} viewBox="0 0 80 80" fill="none" aria-hidden>
      <Defs>
        <ClipPath id={`portrait-${doctor}`}>
          <Circle cx="40" cy="40" r="40" />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#portrait-${doctor})`}>
        <Rect width="80" height="80" fill={backdrop} />
        {behind}
        <Path d="M10 82c0-18 13-26 30-26s30 8 30 26z" fill="#fff" />
        <Path d="M31 57l9 15 9-15c-5-1.5-13-1.5-18 0z" fill={shirt} />
        <Path d="M35 44h10v10c0 6-10 6-10 0z" fill={skin} />
        <Path d="M35 48c3 3 7 3 10 0v3c-3 2.5-7 2.5-10 0z" fill="#000" fillOpacity="0.08" />
        <Ellipse cx="40" cy="33" rx="13" ry="15" fill={skin} />
        <Circle cx="34.7" cy="34" r="1.6" fill="#2E2521" />
        <Circle cx="45.3" cy="34" r="1.6" fill="#2E2521" />
        <Circle cx="32" cy="38.5" r="2.2" fill="#F08A7A" fillOpacity="0.3" />
        <Circle cx="48" cy="38.5" r="2.2" fill="#F08A7A" fillOpacity="0.3" />
        <Path d="M36 41c2.2 2.3 5.8 2.3 8 0" stroke="#B5533F" strokeWidth="1.7" strokeLinecap="round" />
        {before}
        <Path d="M28 60c0 9 2 12 6 13M52 60c0 6-1 9-3 11" stroke="#6B7F92" strokeWidth="2" strokeLinecap="round" />
        <Circle cx="48.5" cy="73" r="2.6" fill="#6B7F92" />
      </G>
    </Svg>
  );
};
