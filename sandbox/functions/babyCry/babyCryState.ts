/** Somebody who uses the analyser, known by the id that the app sends. */
type Parent = {
  credits: number;
  /** Ends the link by which they bring friends. */
  code: string;
  /** The latest day with an analysis, and how many there were. */
  day: string;
  analyses: number;
};

export const createBabyCryState = () => ({
  /** Whoever is new begins with so many. */
  welcomeCredits: 5,
  parents: {} as Record<string, Parent>,
});
