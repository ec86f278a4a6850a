import { type Auth, isCustomerAuth } from '../auth';
import { sendEvent, withPayload } from '../events';
import { chooseToken, discardFallbackToken, useFallbackToken } from './fallbackToken';
import { AUTH_QUERY_KEY } from './keys';
import { createRepositoryQuery } from './repositoryQuery';

export interface AuthRepository {
  authToken?: Auth;
}

export interface Credentials {
  username: string;
  password: string;
}

const AuthEvents = {
  updateSignIn: 'updateSignIn',
  updateSignOut: 'updateSignOut',
  updateRefreshAuthToken: 'updateRefreshAuthToken',
} as const;

const {
  fetch: fetchAuthRepository,
  useRecord,
  getRecord,
  peekRecord,
} = createRepositoryQuery<AuthRepository>(AUTH_QUERY_KEY, {});

const updateSignOut = async () => {
  const answer = await sendEvent(AuthEvents.updateSignOut);
  discardFallbackToken();
  return answer;
};

export const AuthDataAccess = {
  repositoryKey: AUTH_QUERY_KEY,
  fetch: fetchAuthRepository,
  events: {
    AuthEvents,
    updateSignIn: (credentials: Credentials) => sendEvent(AuthEvents.updateSignIn, withPayload(credentials)),
    updateSignOut,
    /** The host pushes the new token first and answers then. */
    updateRefreshAuthToken: () => sendEvent(AuthEvents.updateRefreshAuthToken),
  },
  queries: {
    useAuthState: () => {
      const fallback = useFallbackToken();
      return useRecord(({ authToken }) => chooseToken(authToken, fallback));
    },
    useIsSignedInState: () => {
      const fallback = useFallbackToken();
      return useRecord(({ authToken }) => isCustomerAuth(chooseToken(authToken, fallback)));
    },
    useUsernameState: () =>
      useRecord(({ authToken }) => (isCustomerAuth(authToken) ? authToken.user_data?.username : undefined)),
    getAuthFromQueryClient: async () => chooseToken((await getRecord()).authToken),
    /** As it is at this moment, without asking the host. */
    peekAuth: () => chooseToken(peekRecord()?.authToken),
  },
};
