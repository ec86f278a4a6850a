const DAY = 24 * 60 * 60 * 1000;
const WEEK = 7 * DAY;

/** Monday of an ISO week, at midnight UTC; nothing for a text that names no week. */
export const findMonday = (week: string): Date | undefined => {
  const [, year, number] = /^(\d{4})-W(\d{2})$/.exec(week) ?? [];
  if (!year || !number) return undefined;
  // The fourth of January lies in week 1 of every year.
  const fourth = Date.UTC(Number(year), 0, 4);
  const monday = new Date(fourth - ((new Date(fourth).getUTCDay() + 6) % 7) * DAY + (Number(number) - 1) * WEEK);
  return isoWeek(monday) === week ? monday : undefined;
};

const isoWeek = (date: Date) => {
  const thursday = new Date(date.getTime() + (4 - (date.getUTCDay() || 7)) * DAY);
  const year = thursday.getUTCFullYear();
  const number = Math.floor((thursday.getTime() - Date.UTC(year, 0, 1)) / WEEK) + 1;
  return `${year}-W${String(number).padStart(2, '0')}`;
};

/** Delivery weeks run from Saturday to Friday. */
export const deliveryWeekOf = (date: Date) => isoWeek(new Date(date.getTime() + 2 * DAY));

export const shiftWeek = (week: string, weeks: number) => {
  const monday = findMonday(week);
  if (!monday) throw new Error(`Not a week: ${week}`);
  return isoWeek(new Date(monday.getTime() + weeks * WEEK));
};

export const weeksBetween = (from: string, to: string) =>
  Math.round(((findMonday(to)?.getTime() ?? 0) - (findMonday(from)?.getTime() ?? 0)) / WEEK);

/** The date of a weekday (1 is Monday) as 2027-01-13; days outside 1 to 7 fall in the neighbouring weeks. */
export const dateInWeek = (week: string, weekday: number) => {
  const monday = findMonday(week);
  if (!monday) throw new Error(`Not a week: ${week}`);
  return new Date(monday.getTime() + (weekday - 1) * DAY).toISOString().slice(0, 10);
};
