/** The failure of a request whose customer has signed out since: nobody may keep its answer. */
export class CustomerGoneError extends Error {
  override readonly name = 'CustomerGoneError';

  constructor() {
    super('The customer of this request has signed out');
  }
}
