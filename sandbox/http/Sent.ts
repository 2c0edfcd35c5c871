/** With nothing left out. */
export type Whole<Answer> = Answer extends object
  ? { [Name in keyof Answer]-?: Whole<NonNullable<Answer[Name]>> }
  : Answer;

/** As services send it: what they may leave out may also be `null`. */
export type Sent<Answer> =
  | (Answer extends object ? { [Name in keyof Answer]: Sent<Answer[Name]> } : Answer)
  | (undefined extends Answer ? null : never);
