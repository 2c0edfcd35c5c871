import Svg, { Circle, Path } from 'react-native-svg';
import { SvgGradient } from './SvgGradient';

/** The cart that flies to the top of the screen. */
export const CartPicture = () => (
  <Svg width={84} height={84} viewBox="0 0 84 84" fill="none" aria-hidden>
    <SvgGradient id="cart" from="#51C7FE" to="#338BFF" />
    <Circle cx="42" cy="42" r="38" fill="url(#cart)" />
    <Path
      d="M20 26h6.2a3 3 0 0 1 2.9 2.3l4.8 20.2a4 4 0 0 0 3.9 3.1h17.5a4 4 0 0 0 3.9-3l3.6-14.3"
      stroke="#fff"
      strokeWidth="4.5"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Circle cx="38.5" cy="61" r="4" fill="#fff" />
    <Circle cx="55" cy="61" r="4" fill="#fff" />
    <Path d="m38.5 34 6 6 11.5-12" stroke="#fff" strokeWidth="4.5" strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);
