export enum TestPlaygroundStackRoutes {
  SignIn = 'SignIn',
}

export type TestPlaygroundStackParamsList = Record<TestPlaygroundStackRoutes, undefined>;
