import type { ReactElement } from 'react';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { SvgGradient } from '@/elements/pictures/SvgGradient';

const DRAWINGS: Record<string, { from: string; to: string; drawing: ReactElement }> = {
  salon: {
    from: '#FFE3EF',
    to: '#FFC2DB',
    drawing: (
      <>
        <Path d="M20 16v20M25 16v20" stroke="#FF5C9A" strokeWidth="3" />
        <Path d="M17 14h11v5H17z" fill="#D93B78" />
        <Circle cx="38" cy="37" r="4" stroke="#D93B78" strokeWidth="2.6" fill="none" />
        <Circle cx="29" cy="41" r="4" stroke="#D93B78" strokeWidth="2.6" fill="none" />
        <Path d="m36 34-4-18M31 38l9-20" stroke="#8C9AA3" strokeWidth="2.6" />
      </>
    ),
  },
  surgeries: {
    from: '#DDE9FF',
    to: '#B5D1FF',
    drawing: (
      <>
        <Circle cx="28" cy="27" r="12" fill="#FFDDBF" />
        <Path d="M16 24a12 12 0 0 1 24 0z" fill="#143866" />
        <Path d="M18 29h20v6c0 5-5 8-10 8s-10-3-10-8z" fill="#fff" stroke="#9FC4F5" strokeWidth="1.4" />
        <Circle cx="24" cy="26.5" r="1.5" fill="#143866" />
        <Circle cx="32" cy="26.5" r="1.5" fill="#143866" />
        <Path d="M28 14.5v6m-3-3h6" stroke="#fff" strokeWidth="2" />
      </>
    ),
  },
  beauty: {
    from: '#EDE4FF',
    to: '#D5C2FF',
    drawing: (
      <>
        <Rect x="18" y="24" width="14" height="19" rx="4" fill="#905DFF" />
        <Rect x="21" y="16" width="8" height="8" rx="2" fill="#FFD27A" />
        <Path d="m39 15 1.6 4.4L45 21l-4.4 1.6L39 27l-1.6-4.4L33 21l4.4-1.6z" fill="#fff" />
        <Path d="M22 31h6" stroke="#fff" strokeWidth="2.4" />
      </>
    ),
  },
  'dental-clinics': {
    from: '#D9F6FF',
    to: '#A9E6FB',
    drawing: (
      <>
        <Path
          d="M28 19c3-3 13-3 12 7-.5 7-3 17-6.5 17-3 0-2-8-5.5-8s-2.5 8-5.5 8C19 43 16.5 33 16 26c-1-10 9-10 12-7z"
          fill="#fff"
          stroke="#5EC3E8"
          strokeWidth="1.6"
        />
        <Path d="M21 23c1-1.5 2.5-2 4-1.6" stroke="#A9E6FB" strokeWidth="2" fill="none" />
        <Path d="m42 12 1 2.8 2.8 1-2.8 1L42 19.6l-1-2.8-2.8-1 2.8-1z" fill="#fff" />
      </>
    ),
  },
  'health-checkup': {
    from: '#DFF8E7',
    to: '#B4ECC7',
    drawing: (
      <>
        <Rect x="17" y="15" width="22" height="28" rx="4" fill="#fff" />
        <Rect x="23" y="12" width="10" height="6" rx="2" fill="#21C65B" />
        <Path d="M20 31h4l2.5-6 4 10 2-4H36" stroke="#21C65B" strokeWidth="2.4" strokeLinejoin="round" fill="none" />
      </>
    ),
  },
  pharmacy_chat: {
    from: '#FFF0D6',
    to: '#FFDCA3',
    drawing: (
      <>
        <Path d="M14 20a6 6 0 0 1 6-6h16a6 6 0 0 1 6 6v12a6 6 0 0 1-6 6H25l-7 6v-6a6 6 0 0 1-4-6z" fill="#fff" />
        <Rect x="20" y="22" width="16" height="8" rx="4" fill="#FF9812" />
        <Path d="M28 22h4a4 4 0 0 1 0 8h-4z" fill="#FFD27A" />
      </>
    ),
  },
};

export const hasCategoryPicture = (slug: string | undefined) => slug !== undefined && slug in DRAWINGS;

/** The app's own drawing for a category that it knows. */
export const CategoryPicture = ({ slug }: { slug: string }) => {
  const picture = DRAWINGS[slug];
  if (!picture) return null;
  return (
    <Svg width="100%" height="100%" viewBox="0 0 56 58" strokeLinecap="round" aria-hidden>
      <SvgGradient id={`category-${slug}`} from={picture.from} to={picture.to} />
      <Rect x="2" y="3" width="52" height="52" rx="18" fill={`url(#category-${slug})`} />
      {picture.drawing}
    </Svg>
  );
};
