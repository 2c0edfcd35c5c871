import { Children, isValidElement, type ReactNode, startTransition, useEffect, useState } from 'react';
import { OptionalPart } from './OptionalPart';

/** Runs when what was just drawn can be seen. */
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
  /** So many fill the screen. */
  initialCount: number;
  /** The page can be read without any of them: one that throws is left out. */
  areOptional?: boolean;
  children: ReactNode;
};

/**
 * What a long page is made of. The first screenful is drawn with the page, the rest follows piece by piece once that can
 * be seen: the page comes up at once, and no touch waits for all of it.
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
    <OptionalPart key={isValidElement(section) ? section.key : index} about={section}>
      {section}
    </OptionalPart>
  ));
};
