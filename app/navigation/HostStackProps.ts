/**
 * What the host hands to a stack: the route to open, and under each route's name its parameters. The stack passes them
 * on as they are: `<Stack.Screen name={route} initialParams={props[route]} … />`.
 */
export type HostStackProps<ParamsList> = { initialRouteName?: keyof ParamsList & string } & Partial<ParamsList>;
