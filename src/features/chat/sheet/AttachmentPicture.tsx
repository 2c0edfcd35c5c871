import Svg, { Circle, Path, Rect } from 'react-native-svg';
import type { AttachmentSource } from './attachments';

const SIDE = 50;

const drawings = {
  camera: (
    <>
      <Rect x={5} y={14} width={40} height={28} rx={6} fill="#338BFF" />
      <Path d="M17 14l3-5h10l3 5z" fill="#143866" />
      <Circle cx={25} cy={28} r={9} fill="#fff" />
      <Circle cx={25} cy={28} r={5.5} fill="#51C7FE" />
      <Circle cx={39} cy={20} r={2} fill="#fff" />
    </>
  ),
  gallery: (
    <>
      <Rect x={7} y={9} width={36} height={32} rx={5} fill="#DDF0FF" stroke="#338BFF" strokeWidth={2} />
      <Circle cx={18} cy={19} r={4} fill="#FFB84D" />
      <Path d="M10 38l10-12 7 8 5-6 8 10z" fill="#3CC47C" />
    </>
  ),
  file: (
    <>
      <Path d="M12 5h18l9 9v31H12z" fill="#fff" stroke="#BFD9F5" strokeWidth={2} strokeLinejoin="round" />
      <Path d="M30 5v9h9" fill="#DDF0FF" stroke="#BFD9F5" strokeWidth={2} strokeLinejoin="round" />
      <Rect x={7} y={24} width={28} height={13} rx={3} fill="#E8463A" />
      <Path
        d="M12 34v-7h2.5a2 2 0 0 1 0 4H12M20 27v7h1.5a3 3.5 0 0 0 0-7zM28 34v-7h4M28 30.5h3"
        stroke="#fff"
        strokeWidth={1.5}
        fill="none"
      />
    </>
  ),
} satisfies Record<AttachmentSource, React.ReactNode>;

export const AttachmentPicture = ({ source }: { source: AttachmentSource }) => (
  <Svg width={SIDE} height={SIDE} viewBox="0 0 50 50" aria-hidden>
    {drawings[source]}
  </Svg>
);
