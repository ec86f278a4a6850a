/** The token record that the host pushes; times are in seconds. */
export interface Auth {
  access_token: string;
  token_type: string;
  refresh_token: string;
  issued_at: number;
  expires_in: number;
  refresh_expires_in: number;
  /** A refreshed token may come without it. */
  user_data?: { id: string; username: string };
}

/** Only a signed-in customer has a refresh token; the host also pushes tokens of anonymous visitors. */
export const isCustomerAuth = (auth: Auth | null | undefined): auth is Auth => Boolean(auth?.refresh_token);
