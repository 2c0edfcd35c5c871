/** Writes the bits of a video stream, the highest bit of each byte first. */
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

  /** The smaller the number, the fewer bits it takes: 0 is "1", 1 is "010", 2 is "011". */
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
    /** Adds whole bytes. Only after `align`. */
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
