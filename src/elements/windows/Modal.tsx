import { withWindowVisit } from '../visit/withWindowVisit';
import { ModalWindow, type ModalWindowProps } from './ModalWindow';

const Opening = withWindowVisit(ModalWindow);

type Props = Omit<ModalWindowProps, 'onClose'> & {
  /** Called when the user wants to close the window, with the event that caused it. */
  onRequestClose?: ModalWindowProps['onClose'];
};

/** A sheet over the darkened app, for choices, confirmations and short flows. */
export const Modal = ({ onRequestClose, ...props }: Props) => <Opening {...props} onClose={onRequestClose} />;
