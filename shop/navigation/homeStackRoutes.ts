/** The home's own routes; it leads to those of the store as well. */
export enum HomeStackRoutes {
  Homefront = 'Homefront',
  RTEShopping = 'RTEShopping',
  ExternalLinkScreen = 'ExternalLinkScreen',
}
