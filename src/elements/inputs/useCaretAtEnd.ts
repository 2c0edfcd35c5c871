import { useEffect, useState } from 'react';

/** The `selection` of a field that opens with a text in it: whoever adds to the text does so behind it. */
export const useCaretAtEnd = ({ length }: string) => {
  const [selection, setSelection] = useState<{ start: number; end: number } | undefined>({
    start: length,
    end: length,
  });
  // From now on it is the person's own.
  useEffect(() => setSelection(undefined), []);
  return selection;
};
