const weeks: string[] = [];

/** A screen shows the box of a week, until the function is called that this gives back. */
export const showWeek = (weekId: string) => {
  weeks.push(weekId);
  return () => void weeks.splice(weeks.indexOf(weekId), 1);
};

/** Else the customer is elsewhere, such as at the home, and can't be asked about that box. */
export const isWeekShown = (weekId: string) => weeks.includes(weekId);
