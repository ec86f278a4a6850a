import type { DatesFragment } from '@graphql';

/** One delivery week as the store shows it; the texts are in the customer's language. */
export interface WeekItem {
  /** The week id, such as "2027-W03". */
  id: string;
  deliveryDay: string;
  deliveryDate: string;
  cutOffDay: string;
  cutOffDate: string;
  /** The same as the gateway writes it. */
  dates?: DatesFragment;
  deliveryState: string;
  isSkipped: boolean;
  isEditable: boolean;
}
