import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';

const answerTimes = new Map<string | undefined, number>();

/** Apollo Client doesn't tell how old its data is. */
export const answerTimesLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(tap(() => answerTimes.set(operation.operationName, Date.now()))),
);

/** When the gateway last answered a query of that name. */
export const getAnswerTime = (operationName?: string) => answerTimes.get(operationName) ?? 0;
