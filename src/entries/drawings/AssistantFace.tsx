import { useId } from 'react';
import Svg, { Circle, Path } from 'react-native-svg';
import { SvgGradient } from '@/elements/pictures/SvgGradient';

/** The AI assistant: a friendly speech bubble. */
export const AssistantFace = ({ size }: { size: number }) => {
  // Unique, as a browser takes a shared gradient from the first picture on the page, even if that one is hidden.
  const gradient = useId();
  return (
    <Svg width={size} height={size} viewBox="0 0 64 64">
      <SvgGradient id={gradient} from="#51C7FE" to="#338BFF" way="corner" />
      <Circle cx={32} cy={32} r={32} fill={`url(#${gradient})`} />
      <Path
        d="M32 15c-11 0-19 7-19 16 0 5 2.5 9.3 6.4 12.2-.2 2.6-1.2 5-2.9 6.8 3.6-.2 7-1.5 9.6-3.7 1.9.5 3.9.7 5.9.7 11 0 19-7 19-16s-8-16-19-16Z"
        fill="#ffffff"
      />
      <Circle cx={25} cy={28.5} r={2.8} fill="#143866" />
      <Circle cx={39} cy={28.5} r={2.8} fill="#143866" />
      <Path
        d="M25.5 35c1.7 2.3 3.9 3.5 6.5 3.5s4.8-1.2 6.5-3.5"
        stroke="#143866"
        strokeWidth={2.6}
        strokeLinecap="round"
        fill="none"
      />
    </Svg>
  );
};
