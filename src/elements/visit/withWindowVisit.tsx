import { type ComponentType, useState } from 'react';
import type { CloseHandler } from './createVisit';
import { VisitProvider } from './VisitProvider';

type WindowProps = { visible: boolean; onClose?: CloseHandler };

/** While the window is closed, all other props may be missing. */
type Closed<Props> = Partial<Props> & { visible: false };

const nothing = () => {};

/**
 * Makes each opening of a window a visit: `export const NoteModal = withWindowVisit(Note)`. Each opening mounts the component
 * anew, and it keeps its last props while it slides away. While another page covers the window, the content is unmounted: keep
 * its state in `useVisitState`.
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
