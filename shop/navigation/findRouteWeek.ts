interface Route {
  params?: object;
}

/** Each route has its own name for the week of the delivery. */
interface WeekParams {
  selectedWeek?: string;
  deliveryId?: string;
  weekId?: string;
}

/** The week that the customer shops for: that of the foremost screen that names one. */
export const findRouteWeek = (routes: readonly Route[]): string | undefined =>
  routes
    .map(({ params }: { params?: WeekParams }) => params?.selectedWeek || params?.deliveryId || params?.weekId)
    .findLast(Boolean);
