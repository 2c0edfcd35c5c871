import { Children, isValidElement, type ReactNode, startTransition, useEffect, useState } from 'react';
import { OptionalPart } from './OptionalPart';

/** Calls `act` once the last render is visible. */
const afterPaint = (act: () => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const frame = requestAnimationFrame(() => {
    timer = setTimeout(act);
  });
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
  };
};

type Props = {
  /** How many sections fill the screen: they are drawn first. */
  initialCount: number;
  /** A section that throws is left out, as the page can do without any of them. */
  areOptional?: boolean;
  children: ReactNode;
};

/**
 * The sections of a long page. The first screenful is drawn at once, the rest one by one, so that the page opens quickly and
 * touches never wait for all of it.
 */
export const ProgressiveSections = ({ initialCount, areOptional = false, children }: Props) => {
  const sections = Children.toArray(children);
  const [drawn, setDrawn] = useState(initialCount);
  const isComplete = drawn >= sections.length;

  useEffect(() => {
    if (!isComplete) return afterPaint(() => startTransition(() => setDrawn(drawn + 1)));
  }, [drawn, isComplete]);

  const seen = sections.slice(0, drawn);
  if (!areOptional) return seen;
  return seen.map((section, index) => (
    <OptionalPart key={isValidElement(section) ? section.key : index} resetKey={section}>
      {section}
    </OptionalPart>
  ));
};
