/** With nothing left out. */
export type DeepRequired<Answer> = Answer extends object
  ? { [Name in keyof Answer]-?: DeepRequired<NonNullable<Answer[Name]>> }
  : Answer;

/** As services send it: what they may leave out may also be `null`. */
export type WithNulls<Answer> =
  | (Answer extends object ? { [Name in keyof Answer]: WithNulls<Answer[Name]> } : Answer)
  | (undefined extends Answer ? null : never);
