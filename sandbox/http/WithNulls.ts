/** Like `Required`, but at all levels. */
export type DeepRequired<Answer> = Answer extends object
  ? { [Name in keyof Answer]-?: DeepRequired<NonNullable<Answer[Name]>> }
  : Answer;

/** A response as services send it: optional fields may also be `null`. */
export type WithNulls<Answer> =
  | (Answer extends object ? { [Name in keyof Answer]: WithNulls<Answer[Name]> } : Answer)
  | (undefined extends Answer ? null : never);
