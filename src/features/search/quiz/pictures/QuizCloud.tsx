import Svg, { Path } from 'react-native-svg';

type Props = { width: number; height: number };

/** The cloud behind the quiz's picture. */
export const QuizCloud = ({ width, height }: Props) => (
  <Svg width={width} height={height} viewBox="0 0 281 58" fill="none" aria-hidden>
    <Path
      d="M20 58a20 20 0 0 1 4-39.5c6 0 10 2 13 5C44 12 56 5 70 5c12 0 22 5 29 13 8-11 22-18 38-18s31 7 40 18c6-6 14-9 23-9 13 0 24 7 30 17 3-2 7-3 11-3a17.5 17.5 0 0 1 2 35Z"
      fill="#fff"
      opacity="0.75"
    />
  </Svg>
);
