/** Bits one after another, as video streams are written: the highest bit of each byte first. */
export const createBits = () => {
  const bytes: number[] = [];
  let rest = 0;
  let count = 0;

  const bit = (value: number) => {
    rest = (rest << 1) | value;
    count += 1;
    if (count < 8) return;
    bytes.push(rest);
    rest = 0;
    count = 0;
  };

  const fixed = (value: number, length: number) => {
    for (let place = length - 1; place >= 0; place -= 1) bit((value >> place) & 1);
  };

  /** Small numbers are short: 0 is "1", 1 is "010", 2 is "011". */
  const unsigned = (value: number) => {
    const length = 32 - Math.clz32(value + 1);
    fixed(0, length - 1);
    fixed(value + 1, length);
  };

  return {
    bit,
    fixed,
    unsigned,
    signed: (value: number) => unsigned(value > 0 ? 2 * value - 1 : -2 * value),
    align: () => {
      while (count > 0) bit(0);
    },
    /** Whole bytes; only where the last one is full. */
    samples: (values: Iterable<number>) => {
      for (const value of values) bytes.push(value);
    },
    end: () => {
      bit(1);
      while (count > 0) bit(0);
      return bytes;
    },
  };
};

export type Bits = ReturnType<typeof createBits>;
