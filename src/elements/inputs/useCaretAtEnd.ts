import { useEffect, useState } from 'react';

/** The `selection` of a field that opens with a text in it: puts the cursor at the end. */
export const useCaretAtEnd = ({ length }: string) => {
  const [selection, setSelection] = useState<{ start: number; end: number } | undefined>({
    start: length,
    end: length,
  });
  // From now on the user moves the cursor.
  useEffect(() => setSelection(undefined), []);
  return selection;
};
