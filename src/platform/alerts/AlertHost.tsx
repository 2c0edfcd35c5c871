/** The system draws the alerts. */
export const AlertHost = () => null;
