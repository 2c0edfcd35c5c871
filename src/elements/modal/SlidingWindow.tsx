import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Leave } from '../visit/createVisit';
import { eachOpening } from '../visit/eachOpening';
import { Window } from '../Window';

type Props = {
  visible: boolean;
  /** Also for the phone's own way back. */
  onClose: Leave;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Slides up over the whole page, and ends above the keyboard. */
export const SlidingWindow = eachOpening((props: Props) => <Window {...props} />);
