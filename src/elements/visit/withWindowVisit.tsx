import { type ComponentType, useState } from 'react';
import type { CloseHandler } from './createVisit';
import { VisitProvider } from './VisitProvider';

type WindowProps = { visible: boolean; onClose?: CloseHandler };

/** While it is closed nobody has to say what it is about. */
type Closed<Props> = Partial<Props> & { visible: false };

const nothing = () => {};

/**
 * Makes each opening of a window a visit of its own: `export const NoteModal = eachOpening(Note)`. The component begins
 * afresh each time; what it was about stays while it slides away. What it draws inside of the window is taken away while
 * another page lies over its own: what has to outlive that stands in `useKept`.
 */
export const withWindowVisit =
  <Props extends WindowProps>(Opening: ComponentType<Props>) =>
  (props: Props | Closed<Props>) => {
    const { visible, onClose = nothing } = props;
    const [last, setLast] = useState({ turn: 0, isOpen: false, props });
    const now = visible ? { turn: last.isOpen ? last.turn : last.turn + 1, isOpen: true, props } : last;
    if (visible ? props !== last.props || !last.isOpen : last.isOpen) setLast({ ...now, isOpen: visible });
    if (now.turn === 0) return null;
    return (
      <VisitProvider key={now.turn} isOver={!visible} leave={onClose} window={Opening}>
        {(requestClose) => <Opening {...(now.props as Props)} visible={visible} onClose={requestClose} />}
      </VisitProvider>
    );
  };
