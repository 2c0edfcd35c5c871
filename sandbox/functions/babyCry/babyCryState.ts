/** A user of the analyzer. */
type Parent = {
  credits: number;
  /** The last part of the user's invitation link. */
  code: string;
  /** The latest day with an analysis, and how many there were. */
  day: string;
  analyses: number;
};

export const createBabyCryState = () => ({
  /** The credits of a new user. */
  welcomeCredits: 5,
  parents: {} as Record<string, Parent>,
});
